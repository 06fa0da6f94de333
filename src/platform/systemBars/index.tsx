import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import type { SystemBars as Component } from './types';

export const SystemBars: Component = ({ isDark }) => (
  <>
    <StatusBar barStyle="light-content" animated />
    {/* `style` sets the colour of the icons. The library’s types wrongly describe it as the
        colour of the bar. */}
    <NavigationBar style={isDark ? 'light' : 'dark'} />
  </>
);
