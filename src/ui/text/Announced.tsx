import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { IsCovered } from '../screen/covered';

interface Props {
  text: string;
  /** Announces the first text, too, because it is the result of the guest's action. */
  isNews?: boolean;
}

/**
 * Announces a changed text on iOS, which has no live regions. Android announces it automatically.
 */
export const Announced = Platform.OS === 'ios' ? Speaker : () => null;

function Speaker({ text, isNews = true }: Props) {
  const isCovered = useContext(IsCovered);
  const told = useRef(isNews ? '' : text);
  useEffect(() => {
    if (isCovered || text === told.current) return;
    told.current = text;
    // Waits until VoiceOver has finished the current announcement, such as the pressed button.
    if (text.trim()) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, isCovered]);
  return null;
}
