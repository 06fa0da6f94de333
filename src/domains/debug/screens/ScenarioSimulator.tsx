import { View } from 'react-native';
import { useTestSettings } from '@/records/demo/testSettings';
import { useSelectPark } from '@/records/ParkProvider';
import { useUserUpdater } from '@/session/userContext';
import { Button } from '@/ui/buttons/Button';
import { PopupContent } from '@/ui/popup/PopupContent';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { scenarioRows } from '../rules/scenarios';

/**
 * Lets a tester select prepared situations in a demo build. The popup stays open, so that scenarios
 * can be combined.
 */
export function ScenarioSimulator() {
  const { space } = useTheme();
  const stage = { ...useUserUpdater(), ...useTestSettings(), selectPark: useSelectPark() };
  return (
    <PopupContent title="Scenario simulator" showClose>
      {scenarioRows.map(({ title, text, scenarios, isStacked }) => (
        <View key={scenarios[0]?.testID} style={{ gap: space.s, marginBottom: space.m }}>
          {title && (
            <Text type="title" bold role="heading">
              {title}
            </Text>
          )}
          {text && <Text color="dark">{text}</Text>}
          <View style={{ flexDirection: isStacked ? 'column' : 'row', gap: space.s }}>
            {scenarios.map(({ name, testID, play }) => (
              <Button
                key={testID}
                testID={testID}
                onPress={() => play(stage)}
                style={!isStacked && { flex: 1 }}
              >
                <Button.Text>{name}</Button.Text>
              </Button>
            ))}
          </View>
        </View>
      ))}
    </PopupContent>
  );
}
