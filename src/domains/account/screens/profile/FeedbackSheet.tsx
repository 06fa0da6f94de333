import { useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { navigateAsync } from '@/core/navigation';
import { useIsMounted } from '@/core/useIsMounted';
import { isAlreadyShown, isUnconfirmed } from '@/data/failures';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/buttons/Button';
import { CancelLink } from '@/ui/buttons/CancelLink';
import { FormControl } from '@/ui/forms/FormControl';
import { Column } from '@/ui/screen/Column';
import { useScrollToEndOnKeyboard } from '@/ui/screen/useScrollToEndOnKeyboard';
import { RadioList } from '@/ui/selection/RadioList';
import type { SheetContentProps } from '@/ui/sheet/config';
import { useCloseOwnSheet } from '@/ui/sheet/useCloseOwnSheet';
import { useKeepSheetOpen } from '@/ui/sheet/useKeepSheetOpen';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { type FeedbackSubject, type Rating, useSendFeedback } from '../../data/feedback';

/**
 * Delay after which the bottom sheet closes, in milliseconds. By then, the confirmation screen
 * covers the bottom sheet.
 */
const CLOSE_DELAY = 300;

interface Props extends SheetContentProps {
  feedbackSubject?: FeedbackSubject;
  /** Question above the ratings, if it differs from the default one. */
  text?: string;
}

export function FeedbackSheet({
  feedbackSubject = 'FeedbackApp',
  text: question,
  scrollViewRef,
}: Props) {
  const { colors, space } = useTheme();
  const text = useText();
  const closeSheet = useCloseOwnSheet();
  const { logEvent } = useMetrics();
  const { sendFeedback } = useSendFeedback();
  const [rating, setRating] = useState<Rating>();
  const [remark, setRemark] = useState('');
  const [isSending, setIsSending] = useState(false);
  useKeepSheetOpen(isSending);
  const isMounted = useIsMounted();
  const [reported, setReported] = useState<Rating>();

  useScrollToEndOnKeyboard(scrollViewRef);

  const send = async () => {
    setIsSending(true);
    // Logs the rating only once if the guest sends the same rating again after an error.
    if (rating !== reported) logEvent(feedbackSubject, { rating });
    setReported(rating);
    try {
      if (remark) await sendFeedback({ message: remark, subject: feedbackSubject, rating });
      // Stops if the guest has already closed the bottom sheet.
      if (!isMounted.current) return;
      void navigateAsync('FeedbackConfirmation');
      setTimeout(closeSheet, CLOSE_DELAY);
    } catch (failure) {
      // Enables the button again. The guest’s text stays in the form for another attempt.
      setIsSending(false);
      if (isAlreadyShown(failure)) return;
      if (isUnconfirmed(failure)) {
        return showAlert(text('app.general.perhapsDone.title'), text('app.feedback.perhapsDone'));
      }
      if (isMounted.current)
        showAlert(text('app.general.oopsTitle'), text('app.general.oopsMessage'));
      else showAlert(text('app.feedback.title1'), text('app.forms.tablebooking.error.generic'));
    }
  };

  return (
    <Column>
      <View style={{ marginHorizontal: space.l }}>
        <Text color="dark" center style={{ marginTop: space.l, lineHeight: 26 }}>
          {question ?? text('app.conversation.feedback')}
        </Text>
        <RadioList<Rating>
          onSelect={setRating}
          items={[
            {
              label: text('app.conversation.feedback.positive'),
              value: 'positive',
              icon: 'smiley-happy',
              iconColor: 'success',
            },
            {
              label: text('app.conversation.feedback.negative'),
              value: 'negative',
              icon: 'smiley-unhappy',
              iconColor: 'danger',
            },
            {
              label: text('app.conversation.feedback.neutral'),
              value: 'neutral',
              icon: 'smiley-neutral',
              iconColor: 'warning',
            },
          ]}
        />
        {rating && (
          <FormControl
            label={text('app.conversation.feedback.remarks')}
            value={remark}
            onChangeText={setRemark}
            isValid
            optional
            multiline
          />
        )}
        <Button
          disabled={isSending || !rating}
          onPress={send}
          style={{ backgroundColor: colors.secondary }}
        >
          {isSending ? (
            <Button.ActivityIndicator />
          ) : (
            <Button.Text color="white">{text('app.general.send')}</Button.Text>
          )}
        </Button>
        <CancelLink />
      </View>
    </Column>
  );
}
