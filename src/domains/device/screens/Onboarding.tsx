import { Pressable, Text } from 'react-native';
import { useUserUpdater } from '@/app/session/userContext';

export function Onboarding() {
  const { setUserState } = useUserUpdater();
  return (
    <Pressable onPress={() => setUserState('onboarded')}>
      <Text>Start</Text>
    </Pressable>
  );
}
