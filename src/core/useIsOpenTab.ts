import { useNavigation, useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

/**
 * Returns whether the tab around the component is the selected one. This stays true while another
 * screen covers the tabs. The hook reads the tab navigator’s own state, because
 * `useNavigationState` can return an outdated one.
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
