import { showAlert } from '../alert';
import { comeBack, getConditions, leave, type SimulatedPermission, setConditions } from '.';

/**
 * Shows the simulated phone’s permission prompt. The result is stored until the guest changes it in
 * the simulated settings.
 */
export const askGuest = (
  name: SimulatedPermission,
  question: string,
  yes = 'Allow',
): Promise<'granted' | 'blocked'> =>
  new Promise(resolve => {
    const answer = (given: 'granted' | 'blocked') => () => {
      // Refusing the location in the background keeps a permission for the location that was
      // granted before.
      const isLocation =
        name === 'backgroundLocation' && getConditions().permissions.location !== 'granted';
      setConditions({ permissions: { [name]: given, ...(isLocation && { location: given }) } });
      comeBack();
      // Real prompts take some time to open and close. The app treats a faster response as "no
      // prompt was shown".
      setTimeout(resolve, 300, given);
    };
    leave();
    showAlert(`May the app ${question}`, undefined, [
      { text: 'Don’t allow', onPress: answer('blocked') },
      { text: yes, onPress: answer('granted') },
    ]);
  });
