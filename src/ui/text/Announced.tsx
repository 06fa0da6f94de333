import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { IsCovered } from '../screen/covered';

interface Props {
  text: string;
  /** What is there from the start is worth telling too: it came as an answer to the guest. */
  isNews?: boolean;
}

/** Reads aloud what changes. Android does so by itself, iPhones know no live regions. */
export const Announced = Platform.OS === 'ios' ? Speaker : () => null;

function Speaker({ text, isNews = true }: Props) {
  const isCovered = useContext(IsCovered);
  const told = useRef(isNews ? '' : text);
  useEffect(() => {
    if (isCovered || text === told.current) return;
    told.current = text;
    // After what is being read: the button that the guest has pressed.
    if (text.trim()) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, isCovered]);
  return null;
}
