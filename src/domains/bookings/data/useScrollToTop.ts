import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** A tab's event, whose types the screens inside it do not know. */
interface Tab {
  addListener(event: 'tabPress', listener: () => void): () => void;
}

/** A press on the tab that is already open leads back to the top of its list. */
export function useScrollToTop(scroll: () => void) {
  const navigation = useNavigation();
  const latest = useRef(scroll);
  useEffect(() => {
    latest.current = scroll;
  });
  useEffect(() => {
    const toTop = () => navigation.isFocused() && latest.current();
    // The list may stand on a top tab, inside the bottom tab.
    const tabs = [navigation, navigation.getParent()] as unknown as (Tab | undefined)[];
    const stops = tabs.map(tab => tab?.addListener('tabPress', toTop));
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
}
