import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** A press on the tab that is already open leads back to the top of its list. */
export function useScrollToTop(scroll: () => void) {
  const navigation = useNavigation();
  const latest = useRef(scroll);
  useEffect(() => {
    latest.current = scroll;
  });
  useEffect(() => {
    // The event belongs to the tab bar, whose types this screen does not know.
    const tab = navigation as unknown as {
      addListener(event: 'tabPress', listener: () => void): () => void;
    };
    return tab.addListener('tabPress', () => navigation.isFocused() && latest.current());
  }, [navigation]);
}
