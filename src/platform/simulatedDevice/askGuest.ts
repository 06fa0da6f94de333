import { showAlert } from '../alert';
import { comeBack, getConditions, leave, type SimulatedPermission, setConditions } from '.';

/** The phone's own question, over the app. What the guest answers holds until the settings change it. */
export const askGuest = (
  name: SimulatedPermission,
  question: string,
  yes = 'Allow',
): Promise<'granted' | 'blocked'> =>
  new Promise(resolve => {
    const answer = (given: 'granted' | 'blocked') => () => {
      // Who refuses the location at any time was asked for it at all, and keeps what was allowed before.
      const isLocation =
        name === 'backgroundLocation' && getConditions().permissions.location !== 'granted';
      setConditions({ permissions: { [name]: given, ...(isLocation && { location: given }) } });
      comeBack();
      // A phone's question takes its time to come and go. The app takes a quick answer for none.
      setTimeout(resolve, 300, given);
    };
    leave();
    showAlert(`May the app ${question}`, undefined, [
      { text: 'Don’t allow', onPress: answer('blocked') },
      { text: yes, onPress: answer('granted') },
    ]);
  });
