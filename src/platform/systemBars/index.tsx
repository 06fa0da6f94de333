import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import type { SystemBars as Component } from './types';

export const SystemBars: Component = ({ isDark }) => (
  <>
    <StatusBar barStyle="light-content" animated />
    <NavigationBar style={isDark ? 'dark' : 'light'} />
  </>
);
