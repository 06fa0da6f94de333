import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Dimensions, View } from 'react-native';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useLineGradient } from '@/ui/theme/useLineGradient';
import { CircularProgress } from './CircularProgress';
import { CrossFadeItems } from './CrossFadeItems';
import { PopIn } from './PopIn';
import { PulseWrapper } from './PulseWrapper';
import { useDelayedState } from './useDelayedState';

/** Diameter of the ring, in points. */
const SIZE = Math.min(200, Dimensions.get('window').width / 2);
export const getIconSize = () => SIZE / 3.5;

/** Time for which the full ring stays visible before `onComplete` is called, in milliseconds. */
const FINISH = 1000;

export interface ProgressStep {
  id: string;
  /** Icon that is shown while the step is running. */
  start: ReactNode;
  /** Icon that is shown when the step is completed. */
  end: ReactNode;
}

interface Props {
  /**
   * Number of the current step. The first one is 1. After the last step, it is the number of steps
   * plus 1.
   */
  currentlyProcessingStep?: number;
  onComplete: () => void;
  steps: ProgressStep[];
  delayTime?: number;
}

/** Shows a ring that fills step by step, with the icon of the current step inside. */
export function ProgressSteps({
  currentlyProcessingStep = 0,
  onComplete,
  steps,
  delayTime = 1000,
}: Props) {
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const [outer, inner] = useLineGradient();
  const active = useDelayedState({ value: currentlyProcessingStep, delayTime });
  const isRunning = active === currentlyProcessingStep;
  const isDone = active === steps.length + 1;

  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => complete(), FINISH);
    return () => clearTimeout(timer);
  }, [isDone]);

  return (
    <View style={{ width: SIZE, height: SIZE }}>
      <CircularProgress
        radius={SIZE / 2}
        strokeWidth={6}
        backgroundStrokeWidth={3}
        backgroundColor={isDark ? colors.canvas : '#ebebeb'}
        percentageComplete={(100 / steps.length) * (currentlyProcessingStep - 1)}
        colors={[outer, inner, outer]}
      />
      <CrossFadeItems active={active} currentlyProcessingStep={currentlyProcessingStep}>
        {steps.map(({ id, start, end }) =>
          isRunning ? <PulseWrapper key={id}>{start}</PulseWrapper> : <PopIn key={id}>{end}</PopIn>,
        )}
      </CrossFadeItems>
    </View>
  );
}
