import { useNavigationState, useRoute } from '@react-navigation/native';

/** Whether the tab around it is the open one, also while another screen covers them all. */
export function useIsOpenTab() {
  const { key } = useRoute();
  return useNavigationState(({ index, routes }) => routes[index]?.key === key);
}
