import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { brand } from '@/core/brand';
import { splash } from '@/platform/splash';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { Text } from '../text/Text';
import { type ThemeName, themes } from '../theme/themes';
import { pageAddress } from './address';
import { families } from './families';

const sizes = { Phone: [390, 844], Tablet: [834, 1194], 'Tablet, turned': [1194, 834] } as const;

interface ChoiceProps<T extends string> {
  title: string;
  options: T[];
  chosen: T;
  choose: (option: T) => void;
}

function Choice<T extends string>({ title, options, chosen, choose }: ChoiceProps<T>) {
  return (
    <View role="group" aria-label={title} style={{ paddingBottom: 24 }}>
      <Text bold style={{ paddingBottom: 6 }}>
        {title}
      </Text>
      {options.map(option => (
        <TovemaPressable
          key={option}
          onPress={() => choose(option)}
          style={{ paddingVertical: 6 }}
          aria-pressed={option === chosen}
        >
          <Text color={option === chosen ? 'tertiary' : 'dark'} bold={option === chosen}>
            {option}
          </Text>
        </TovemaPressable>
      ))}
    </View>
  );
}

/**
 * Shows the gallery of the component library: a list of sample groups, and the selected group in a
 * frame. The frame has the size of a phone or a tablet.
 */
export function Frame() {
  const [family, setFamily] = useState(Object.keys(families)[0] ?? '');
  const [theme, setTheme] = useState<ThemeName>(`${brand} - Light`);
  const [size, setSize] = useState<keyof typeof sizes>('Phone');
  const [width, height] = sizes[size];
  useEffect(() => splash.hide(), []);

  return (
    <View style={{ flex: 1, flexDirection: 'row', backgroundColor: '#E8EAEB' }}>
      <ScrollView style={{ flexGrow: 0, width: 200, backgroundColor: 'white' }}>
        <View style={{ padding: 18 }}>
          <Choice
            title="Family"
            options={Object.keys(families)}
            chosen={family}
            choose={setFamily}
          />
          <Choice
            title="Theme"
            options={Object.keys(themes) as ThemeName[]}
            chosen={theme}
            choose={setTheme}
          />
          <Choice
            title="Size"
            options={Object.keys(sizes) as (keyof typeof sizes)[]}
            chosen={size}
            choose={setSize}
          />
        </View>
      </ScrollView>
      <ScrollView horizontal contentContainerStyle={{ padding: 24 }}>
        <iframe
          key={family}
          title={family}
          src={pageAddress(family, theme)}
          style={{ width, height, border: 0, borderRadius: 18, background: 'white' }}
        />
      </ScrollView>
    </View>
  );
}
