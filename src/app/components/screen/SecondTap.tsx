import { StyleSheet, View } from 'react-native';
import { Delay } from './Delay';

interface Props {
  /** Milliseconds in which a second tap may follow. */
  ms?: number;
  zIndex?: number;
}

/** Lies over what has just come: the second of two quick taps was meant for what was there before. */
export const SecondTap = ({ ms, zIndex }: Props) => (
  <Delay
    ms={ms}
    fadeIn={false}
    placeholder={<View style={[StyleSheet.absoluteFill, { zIndex }]} />}
  >
    {null}
  </Delay>
);
