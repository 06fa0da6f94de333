import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { RequiredMark } from '@/ui/forms/RequiredMark';
import { ListItems } from '@/ui/lists/ListItems';
import { FormCheckBox } from '@/ui/selection/FormCheckBox';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface ForWhoProps {
  /** Full name of the guest, and full names of the companions. */
  me: string;
  companions: string[];
  chosen: string[];
  onChange: (choose: (chosen: string[]) => string[]) => void;
}

export function ForWho({ me, companions, chosen, onChange }: ForWhoProps) {
  const text = useText();
  const toggle = (name: string) =>
    onChange(latest =>
      latest.includes(name) ? latest.filter(each => each !== name) : [...latest, name],
    );
  return (
    <>
      <View style={{ flexDirection: 'row' }}>
        <Text bold>{text('app.festivities.christmas.wishingTree.makeAWish.forWho')}</Text>
        <RequiredMark />
      </View>
      <ListItems
        items={[me, ...companions].map((name, index) => ({
          id: String(index),
          title:
            index === 0 ? text('app.festivities.christmas.wishingTree.makeAWish.forWho.me') : name,
          role: 'checkbox',
          checked: chosen.includes(name),
          right: () => <FormCheckBox value={chosen.includes(name)} />,
          onPress: () => toggle(name),
        }))}
      />
    </>
  );
}

interface ConsentProps {
  /** Text beside the checkbox. It can contain links. */
  text: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

export function Consent({ text, value, onChange }: ConsentProps) {
  const { space } = useTheme();
  return (
    <View style={{ flexDirection: 'row', gap: space.m, marginBottom: space.l }}>
      <TovemaPressable
        role="checkbox"
        aria-checked={value}
        aria-label={text.replace(/\[(.*?)\]\(.*?\)/g, '$1')}
        hitSlop={10}
        onPress={() => onChange(!value)}
      >
        <FormCheckBox value={value} />
      </TovemaPressable>
      <Text size="s" color="dark" useAutoLinking style={{ flex: 1, marginTop: 4 }}>
        {text}
      </Text>
    </View>
  );
}
