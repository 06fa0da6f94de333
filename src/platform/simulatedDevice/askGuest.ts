import { showAlert } from '../alert';
import { comeBack, getConditions, leave, type SimulatedPermission, setConditions } from '.';

/**
 * Shows the permission prompt of the simulated phone. The answer is stored until the guest changes
 * it in the simulated settings.
 */
export const askGuest = (
  name: SimulatedPermission,
  question: string,
  yes = 'Allow',
): Promise<'granted' | 'blocked'> =>
  new Promise(resolve => {
    const answer = (given: 'granted' | 'blocked') => () => {
      // The answer to the prompt for `backgroundLocation` also applies to `location`, unless
      // `location` is already granted.
      const isLocation =
        name === 'backgroundLocation' && getConditions().permissions.location !== 'granted';
      setConditions({ permissions: { [name]: given, ...(isLocation && { location: given }) } });
      comeBack();
      // Waits before it returns the answer, because real prompts take time to open and close. The
      // app treats a very fast response as a sign that no prompt was shown.
      setTimeout(resolve, 300, given);
    };
    leave();
    showAlert(`May the app ${question}`, undefined, [
      { text: 'Don’t allow', onPress: answer('blocked') },
      { text: yes, onPress: answer('granted') },
    ]);
  });
