import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import type { SystemBars as Component } from './types';

export const SystemBars: Component = ({ isDark }) => (
  <>
    <StatusBar barStyle="light-content" animated />
    {/* The style is that of the signs, though the library's types say that of the bar. */}
    <NavigationBar style={isDark ? 'light' : 'dark'} />
  </>
);
