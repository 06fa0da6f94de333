import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { IsCovered } from '../screen/covered';

interface Props {
  text: string;
  /**
   * Announces the first text, too, and not only later changes. The default is true, because most
   * texts appear after an action of the guest.
   */
  isNews?: boolean;
}

/**
 * Lets iOS announce a text that has changed, because iOS has no live regions. Android announces
 * such texts automatically.
 */
export const Announced = Platform.OS === 'ios' ? Speaker : () => null;

function Speaker({ text, isNews = true }: Props) {
  const isCovered = useContext(IsCovered);
  const told = useRef(isNews ? '' : text);
  useEffect(() => {
    if (isCovered || text === told.current) return;
    told.current = text;
    // `queue` waits for the end of the current announcement, such as the name of the button that
    // was pressed.
    if (text.trim()) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, isCovered]);
  return null;
}
