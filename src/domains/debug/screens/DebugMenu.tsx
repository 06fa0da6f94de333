import { useState } from 'react';
import { View } from 'react-native';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useDeviceState } from '../data/deviceState';
import { DebugCleanup } from './DebugCleanup';
import { DebugHidden } from './DebugHidden';
import { DebugKey } from './DebugKey';
import { DebugOther } from './DebugOther';

const tabs = [
  { id: 'key', title: 'Key', Tab: DebugKey },
  { id: 'cleanup', title: 'Clean-up', Tab: DebugCleanup },
  { id: 'hidden', title: 'Hidden', Tab: DebugHidden },
  { id: 'other', title: 'Other', Tab: DebugOther },
] as const;

/** Shows tools for developers and testers. Its texts are in English only. */
export function DebugMenu() {
  const { colors, space } = useTheme();
  const device = useDeviceState();
  const [selected, select] = useState<(typeof tabs)[number]['id']>('key');

  return (
    <View style={{ flex: 1 }}>
      <Text size="s" color="dark" style={{ marginTop: space.m, marginHorizontal: space.l }}>
        {`You found the secret debug menu! Well done!\nWe use these buttons and data for debugging purposes. There's probably nothing here for you to see, so you'd probably want to close this sheet. Don't worry, the app contains a lot of exciting content. Enjoy your stay!`}
      </Text>
      <View role="tablist" style={{ flexDirection: 'row' }}>
        {tabs.map(({ id, title }) => (
          <TovemaPressable
            key={id}
            role="tab"
            aria-selected={id === selected}
            testID={`debug-${id}`}
            onPress={() => select(id)}
            style={{
              flex: 1,
              paddingVertical: space.m,
              borderBottomWidth: 2,
              borderBottomColor: colors.tertiary,
            }}
          >
            <Text bold center color={id === selected ? 'tertiary' : 'gray'}>
              {title}
            </Text>
          </TovemaPressable>
        ))}
      </View>
      {tabs.map(({ id, Tab }) => id === selected && <Tab key={id} device={device} />)}
    </View>
  );
}
