import { useNavigation, useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

/**
 * Whether the tab around it is the open one, also while another screen covers them all. It asks the tabs themselves:
 * `useNavigationState` hears of a change before the new state can be read, and keeps the old one.
 */
export function useIsOpenTab() {
  const { key } = useRoute();
  const navigation = useNavigation();
  const isOpen = () => {
    const { index, routes } = navigation.getState() ?? { index: 0, routes: [] };
    return routes[index]?.key === key;
  };
  return useSyncExternalStore(
    listener => navigation.addListener('state', listener),
    isOpen,
    isOpen,
  );
}
