import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import {
  failureText,
  REACT_QUERY_EXCEPTION_OFFLINE,
  useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED,
} from '@/data/failures';
import { format, type MessageId, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetReservations } from '@/records/reservations';
import { Button } from '@/ui/buttons/Button';
import { CancelLink } from '@/ui/buttons/CancelLink';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { FormControl } from '@/ui/forms/FormControl';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { useCloseOwnSheet } from '@/ui/sheet/useCloseOwnSheet';
import { useKeepSheetOpen } from '@/ui/sheet/useKeepSheetOpen';
import { Text } from '@/ui/text/Text';
import { SCREEN_CONTAINER_MAX_WIDTH } from '@/ui/theme/scales';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import { LISTING, useAttachReservation } from '../data/attachReservation';
import { getRefusal, judgeNumber, readNumber } from '../rules/attachReservation';
import { getHomepageUrl } from '../rules/webPages';

/**
 * Delays before the bottom sheet closes, in milliseconds: after the list of bookings was reloaded,
 * and after the guest has closed a popup. The second delay is longer, because the popup first fades
 * out.
 */
const AFTER_LIST = 50;
const AFTER_NOTICE = 750;

const explained = [REACT_QUERY_EXCEPTION_OFFLINE, useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED];

/** Lets the guest add a booking by its reference. */
export function AttachReservation() {
  const { colors, space } = useTheme();
  const text = useText();
  const closeSheet = useCloseOwnSheet();
  const { openPopup } = usePopup();
  const { logEvent } = useMetrics();
  const { mutate } = useAttachReservation();
  const { refetch } = useGetReservations();
  const [bookingReference, setBookingReference] = useState('');
  const [refusal, setRefusal] = useState<MessageId>();
  const [isProcessing, setIsProcessing] = useState(false);
  /**
   * True after the booking was added. If reloading the list of bookings then fails, the button only
   * reloads the list again.
   */
  const [isAdded, setIsAdded] = useState(false);
  useKeepSheetOpen(isProcessing && !isAdded);
  const judgement = judgeNumber(bookingReference);
  const canSend = judgement === 'valid' && !isProcessing;
  const label = text(isAdded ? 'app.login.retry' : 'app.attachreservation.cta');
  const error =
    judgement === 'otherSystem' ? 'app.attachreservation.error.otherSystemBooking' : refusal;

  useEffect(() => logEvent('AttachReservationBegin'), [logEvent]);
  const closeAfter = (milliseconds: number) => setTimeout(closeSheet, milliseconds);

  const explainOtherAccount = (maskedEmail: string) =>
    openPopup({
      component: (
        <PopupContent
          symbol="attention"
          title={text('app.attachreservation.error.emailMismatch.title')}
          text={format(text('app.attachreservation.error.emailMismatch.text'), maskedEmail)}
          useParser={false}
          ctaText={text('app.general.understood')}
          onCTA={() => closeAfter(AFTER_NOTICE)}
          closeOnCTA
        />
      ),
    });

  const showInList = async () => {
    const { isError } = await refetch();
    if (!isError) return closeAfter(AFTER_LIST);
    setRefusal('app.attachreservation.error.list');
    setIsProcessing(false);
  };

  const send = async () => {
    if (!canSend) return;
    setIsProcessing(true);
    if (isAdded) return showInList();
    let outcome: MessageId | undefined;
    try {
      const answer = await mutate({ bookingReference });
      if (answer?.success) {
        logEvent('AttachReservationComplete');
        setIsAdded(true);
        setTimeout(showInList, LISTING);
        return;
      }
      if (answer?.maskedEmail) explainOtherAccount(answer.maskedEmail);
      else outcome = 'app.login.serverError';
    } catch (failure) {
      const message = failureText(failure);
      if (!explained.includes(message)) {
        const { text: explanation, reason } = getRefusal(message);
        outcome = explanation;
        logEvent('AttachReservationError', { reason });
      }
    }
    setRefusal(outcome);
    setIsProcessing(false);
  };

  return (
    <View
      style={{
        width: '100%',
        maxWidth: SCREEN_CONTAINER_MAX_WIDTH,
        alignSelf: 'center',
        paddingHorizontal: space.l,
      }}
    >
      <Text color="gray" center style={{ marginVertical: space.l }}>
        {text('app.attachreservation.description')}
      </Text>
      <FormControl
        testID="booking-reference"
        label={text('app.attachreservation.inputTitle')}
        value={bookingReference}
        isValid={judgement !== 'otherSystem'}
        onChangeText={typed => setBookingReference(readNumber(typed))}
        editable={!isAdded}
        keyboardType="numeric"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={send}
      />
      {error && (
        <Text
          color="attention"
          center
          aria-live="polite"
          // The old error message is invisible during a new attempt, but it keeps its height. The
          // link "Cancel" would otherwise move up, and the second tap of a double tap could hit it.
          style={{ marginBottom: space.l, opacity: isProcessing ? 0 : 1 }}
        >
          {text(error)}
        </Text>
      )}
      <NoBooking />
      <Button
        testID="attach-reservation"
        disabled={!canSend}
        aria-label={label}
        aria-busy={isProcessing}
        onPress={send}
        style={{ backgroundColor: colors.secondary }}
      >
        {isProcessing ? (
          <Button.ActivityIndicator />
        ) : (
          <Button.Text color="white">{label}</Button.Text>
        )}
      </Button>
      <CancelLink />
    </View>
  );
}

function NoBooking() {
  const { space } = useTheme();
  const { brand } = useBrand();
  const text = useText();
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent: 'center',
        columnGap: 4,
        marginBottom: space.xl,
      }}
    >
      <Text color="gray">{text('app.attachreservation.noBooking.part1')}</Text>
      <TovemaPressable
        role="link"
        hitSlop={12}
        onPress={() => links.open(getHomepageUrl(text, brand))}
        style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}
      >
        <Text color="tertiary" bold>
          {text('app.attachreservation.noBooking.part2')}
        </Text>
        <CustomIcon name="exit-app" size="s" color="tertiary" />
      </TovemaPressable>
    </View>
  );
}
