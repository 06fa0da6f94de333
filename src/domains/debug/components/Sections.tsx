import type { ReactElement } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { SCREEN_CONTAINER_MAX_WIDTH } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface ButtonEntry {
  button: string;
  testID?: string;
  disabled?: boolean;
  press(): unknown;
}

/**
 * Line in a section of the debug menu. `false` is left out. A pair is a label with its value, and a
 * missing value is shown as "-".
 */
type Entry =
  | false
  | string
  | [label: string, value: string | number | boolean | null | undefined]
  | ButtonEntry
  /** Buttons in one row. */
  | ButtonEntry[]
  | ReactElement;

export interface Section {
  title?: string;
  entries: Entry[];
}

const isButton = (entry: object): entry is ButtonEntry => 'button' in entry;
const isRow = (entry: unknown[]): entry is ButtonEntry[] => typeof entry[0] === 'object';

const DebugButton = ({ button, press, ...rest }: ButtonEntry & { style?: { flex: number } }) => (
  <Button {...rest} onPress={() => void press()}>
    <Button.Text>{button}</Button.Text>
  </Button>
);

function drawEntry(entry: Exclude<Entry, false>, space: number) {
  if (typeof entry === 'string') return <Text color="dark">{entry}</Text>;
  if (!Array.isArray(entry)) return isButton(entry) ? <DebugButton {...entry} /> : entry;
  if (!isRow(entry)) {
    const [label, value] = entry;
    return <Text>{`${label}: ${value || value === 0 ? value : '-'}`}</Text>;
  }
  return (
    <View style={{ flexDirection: 'row', gap: space }}>
      {entry.map(each => (
        <DebugButton key={each.button} {...each} style={{ flex: 1 }} />
      ))}
    </View>
  );
}

export function Sections({ sections }: { sections: (Section | false)[] }) {
  const { space } = useTheme();
  const { insets } = useScreenSize();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{
        width: '100%',
        maxWidth: SCREEN_CONTAINER_MAX_WIDTH,
        alignSelf: 'center',
        padding: space.l,
        paddingBottom: insets.bottom + space.xxl,
        gap: space.xl,
      }}
    >
      {sections.map(
        (section, place) =>
          section && (
            <View key={place} style={{ gap: space.s }}>
              {section.title && (
                <Text type="title" bold role="heading">
                  {section.title}
                </Text>
              )}
              {section.entries.map(
                (entry, index) => entry && <View key={index}>{drawEntry(entry, space.s)}</View>,
              )}
            </View>
          ),
      )}
    </ScrollView>
  );
}
