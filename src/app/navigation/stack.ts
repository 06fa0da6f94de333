import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootRoutes } from '../core/routes';

export const RootStack = createNativeStackNavigator<RootRoutes>();
