import Animated, { FadeIn } from 'react-native-reanimated';
import { type MessageId, useText } from '@/i18n/texts';
import { fadeOut } from '@/ui/motion/fadeOut';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { type ProgressStep, ProgressSteps } from './ProgressSteps';
import { STEP_TIME } from './useCompletedSteps';

interface Props {
  steps: ProgressStep[];
  completed: number;
  /** Texts for the steps, followed by the text that is shown at the end. */
  texts: MessageId[];
  onComplete: () => void;
  testID?: string;
}

export function ProgressView({ steps, completed, texts, onComplete, testID }: Props) {
  const { space } = useTheme();
  const text = useText();
  const message = texts[completed];
  return (
    <Animated.View
      testID={testID}
      entering={FadeIn}
      exiting={fadeOut}
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        marginTop: space.m,
        paddingVertical: space.xxl,
        gap: space.xl,
      }}
    >
      <ProgressSteps
        steps={steps}
        currentlyProcessingStep={completed + 1}
        delayTime={STEP_TIME}
        onComplete={onComplete}
      />
      <Text color="gray" center aria-live="polite" testID={testID && `${testID}-text`}>
        {message && text(message)}
      </Text>
    </Animated.View>
  );
}
