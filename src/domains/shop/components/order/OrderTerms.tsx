import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { FormCheckBox } from '@/ui/selection/FormCheckBox';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

const underlined = { textDecorationLine: 'underline' } as const;

interface Props {
  hasAgreed: boolean;
  onChange: (hasAgreed: boolean) => void;
}

/** Shows a checkbox for accepting the terms, and a link that opens them. */
export function OrderTerms({ hasAgreed, onChange }: Props) {
  const text = useText();
  const { space } = useTheme();
  const before = text('app.forms.privacy.terms.part1');
  const terms = text('app.forms.privacy.terms.part2');
  const after = text('app.forms.privacy.terms.part3');
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.m }}>
      <TovemaPressable
        role="checkbox"
        aria-checked={hasAgreed}
        aria-label={`${before} ${terms} ${after}`}
        testID="order-terms"
        hitSlop={10}
        onPress={() => onChange(!hasAgreed)}
      >
        <FormCheckBox value={hasAgreed} />
      </TovemaPressable>
      <TovemaPressable
        role="link"
        onPress={() => links.open(text('app.forms.privacy.terms.url'))}
        style={{ flex: 1 }}
      >
        <Text size="s">
          {`${before} `}
          <Text size="s" style={underlined}>
            {terms}
          </Text>
          {` ${after}`}
        </Text>
      </TovemaPressable>
    </View>
  );
}

export function PrivacyLink() {
  const text = useText();
  return (
    <TovemaPressable
      role="link"
      hitSlop={12}
      onPress={() => links.open(text('app.forms.privacy.statement.url'))}
      style={{ alignSelf: 'center' }}
    >
      <Text size="s" color="gray" style={underlined}>
        {text('app.forms.privacy.terms.privacystatement')}
      </Text>
    </TovemaPressable>
  );
}
