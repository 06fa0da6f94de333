import { ScreenContainer } from '../screen/ScreenContainer';
import { ScreenScrollContainer } from '../screen/ScreenScrollContainer';
import { LazyPlaceholder, type TopTab, TopTabNavigator } from '../screen/TopTabNavigator';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';

const Lines = () => (
  <ScreenScrollContainer topPadding={false}>
    {Array.from({ length: 30 }, (_, index) => (
      <Text key={index} style={{ paddingVertical: 6 }}>{`Line ${index + 1} of 30`}</Text>
    ))}
  </ScreenScrollContainer>
);

const tabs = (...names: string[]): TopTab[] =>
  names.map(name => ({ name, label: name, component: Lines }));

export function ThreeTabsScreen() {
  return (
    <ScreenContainer>
      <TopTabNavigator tabsData={tabs('active', 'past', 'cancelled')} />
    </ScreenContainer>
  );
}

export function ScrollingTabsScreen() {
  return (
    <ScreenContainer>
      <TopTabNavigator
        tabsData={tabs('surroundings', 'nature', 'museums', 'restaurants', 'for children')}
      />
    </ScreenContainer>
  );
}

export function PlaceholderScreen() {
  return <LazyPlaceholder theme={useTheme()} />;
}
