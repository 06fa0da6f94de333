import { StyleSheet, View } from 'react-native';
import { Delay } from './Delay';

/** Milliseconds in which the second of two quick taps may follow. */
export const SECOND_TAP = 400;

interface Props {
  ms?: number;
  zIndex?: number;
}

/** Lies over what has just come: the second of two quick taps was meant for what was there before. */
export const SecondTap = ({ ms = SECOND_TAP, zIndex }: Props) => (
  <Delay
    ms={ms}
    fadeIn={false}
    // It draws nothing: a phone would leave it out, and let the tap through.
    placeholder={
      <View collapsable={false} testID="second-tap" style={[StyleSheet.absoluteFill, { zIndex }]} />
    }
  >
    {null}
  </Delay>
);
