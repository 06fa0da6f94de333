import { useNavigation, useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

/**
 * Returns whether the surrounding tab is the selected one. It stays true while another screen
 * covers the tabs. It reads the state of the tab navigator, because `useNavigationState` can return
 * an outdated state.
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
