import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import type { SystemBars as Component } from './types';

export const SystemBars: Component = ({ isDark }) => (
  <>
    <StatusBar barStyle="light-content" animated />
    {/* `style` is the colour of the icons, although the library’s types describe it as that of the
        bar. */}
    <NavigationBar style={isDark ? 'light' : 'dark'} />
  </>
);
