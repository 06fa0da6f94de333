import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useFields } from '@/core/useFields';
import { useOpeningHours } from '@/domains/park';
import { useFormatNumber } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import type { TextFieldHandle } from '@/ui/forms/TextField';
import { CloseButton } from '@/ui/headers/CloseButton';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { FormCheckBox } from '@/ui/selection/FormCheckBox';
import { Text } from '@/ui/text/Text';
import { useColoredPage } from '@/ui/theme/coloredPage';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Field } from '../components/signUp/Field';
import { Participants } from '../components/signUp/Participants';
import { ReservationBill } from '../components/signUp/ReservationBill';
import type { ActivityTime } from '../data/activities';
import { type ActivityMeta, useGetActivityDetails } from '../data/activityMeta';
import { useDayLabel } from '../data/useDayLabel';
import { useSignup } from '../data/useSignup';
import { emptySignup, getBill, getDeposit, judgeSignup, type SignupValues } from '../rules/signUp';

/**
 * Lets the guest sign up participants for an activity. Each field appears when the field before it
 * is valid.
 */
export function ActivitySignup({ route }: { route: RouteProp<RootRoutes, 'ActivitySignup'> }) {
  const { activity } = route.params;
  const { id, name, time } = activity;
  const text = useText();
  const { colors, space } = useTheme();
  const { insets } = useScreenSize();
  const { backgroundColor, color } = useColoredPage();
  const { goBack } = useNavigation();
  const { logScreenView } = useMetrics();
  useFocusEffect(
    useCallback(() => {
      if (id) logScreenView('ActivitySignup', [id]);
    }, [logScreenView, id]),
  );

  const { data: meta } = useGetActivityDetails({ reservationId: time?.reservationId });
  const [values, change] = useFields(emptySignup);
  const { hasPerson, hasName, hasPhone, hasEmail, isComplete } = judgeSignup(values);
  const phone = useRef<TextFieldHandle>(null);
  const { signUp, isBusy, isDone } = useSignup(activity, meta);

  return (
    <View style={{ flex: 1, backgroundColor }}>
      <View style={{ paddingTop: insets.top + space.s, paddingLeft: space.m }}>
        <CloseButton onPress={goBack} />
      </View>
      <ScreenScrollContainer topPadding={false} keyboardShouldPersistTaps="handled">
        {time && <DateTimeLabel time={time} />}
        <Text type="title" size="xl" bold role="heading" color={color}>
          {name}
        </Text>
        <Participants
          persons={values.persons}
          meta={meta}
          onChange={next => change(({ persons }) => ({ persons: next(persons) }))}
        />
        {hasPerson && (
          <>
            <Text
              type="title"
              size="l"
              bold
              role="heading"
              color={color}
              style={{ marginTop: space.xl }}
            >
              {text('app.activities.signup.contact')}
            </Text>
            <Field
              testID="name"
              label={text('app.forms.labels.name')}
              value={values.name}
              onChangeText={name => change({ name })}
              textContentType="name"
              autoCapitalize="words"
              submitBehavior="submit"
              onSubmitEditing={() => phone.current?.focus()}
            />
          </>
        )}
        {hasName && (
          <Field
            ref={phone}
            testID="phone"
            label={text('app.forms.labels.phone')}
            value={values.phone}
            isValid={hasPhone}
            onChangeText={phone => change({ phone })}
            keyboardType="phone-pad"
            textContentType="telephoneNumber"
          />
        )}
        {hasPhone && (
          <Field
            testID="email"
            label={`${text('app.forms.labels.email')} ${text('app.forms.labels.email.explanation')}`}
            value={values.email}
            isValid={hasEmail}
            onChangeText={email => change({ email: email.trim() })}
            keyboardType="email-address"
            textContentType="emailAddress"
            autoCapitalize="none"
          />
        )}
        {hasEmail && (
          <>
            <Field
              testID="accommodation-number"
              label={text('app.forms.labels.accommodationnumber')}
              value={values.accommodationNumber ?? ''}
              isValid={isComplete}
              onChangeText={accommodationNumber => change({ accommodationNumber })}
              keyboardType="numbers-and-punctuation"
            />
            {meta?.childMayReturnAlone && (
              <TovemaPressable
                role="checkbox"
                aria-checked={values.childMayReturnAlone}
                onPress={() => change({ childMayReturnAlone: !values.childMayReturnAlone })}
                style={{
                  flexDirection: 'row',
                  alignItems: 'center',
                  gap: space.m,
                  minHeight: 44,
                  marginTop: space.l,
                }}
              >
                <FormCheckBox value={values.childMayReturnAlone} />
                <Text color={color} style={{ flex: 1 }}>
                  {text('app.activities.signup.childmayreturnalone')}
                </Text>
              </TovemaPressable>
            )}
            <Field
              multiline
              testID="remarks"
              label={text('app.general.remarks')}
              value={values.remarks}
              onChangeText={remarks => change({ remarks })}
            />
          </>
        )}
        {isComplete && (
          <View
            style={{
              gap: space.l,
              marginTop: space.xl,
              padding: space.l,
              borderRadius: 8,
              backgroundColor: colors.white,
            }}
          >
            <Costs values={values} meta={meta} />
            <Button
              testID="send-sign-up"
              disabled={isBusy || isDone}
              onPress={() => void signUp(values)}
            >
              {isBusy ? (
                <Button.ActivityIndicator />
              ) : (
                <Button.Text>{text('app.forms.signup')}</Button.Text>
              )}
            </Button>
          </View>
        )}
      </ScreenScrollContainer>
    </View>
  );
}

function Costs({ values, meta }: { values: SignupValues; meta?: ActivityMeta | null }) {
  const text = useText();
  const formatNumber = useFormatNumber();
  const rows = getBill(values.persons, meta?.participants ?? []);
  const count = rows.reduce((sum, { amount }) => sum + amount, 0);
  const deposit = getDeposit(meta, count);
  const amount = formatNumber(deposit, { style: 'currency', currency: 'EUR' });
  return (
    <>
      <ReservationBill rows={rows} />
      {deposit > 0 && (
        <Text color="dark">
          {`${text('app.activities.signup.deposit1')}${amount}${text('app.activities.signup.deposit2')}${meta?.depositLocation ?? ''}`}
        </Text>
      )}
      {meta?.disclaimerRequired && (
        <Text color="dark">{text('app.activities.signup.disclaimer')}</Text>
      )}
    </>
  );
}

function DateTimeLabel({ time }: { time: ActivityTime }) {
  const { space } = useTheme();
  const { color } = useColoredPage();
  const labelOf = useDayLabel();
  const formatTimes = useOpeningHours();
  const times = formatTimes(time.startTime, time.endTime, time.displayHint);
  return (
    <View
      style={{ flexDirection: 'row', alignItems: 'center', gap: space.s, marginVertical: space.m }}
    >
      <CustomIcon name="time" size="xs" color={color} />
      <Text size="s" color={color}>
        {`${time.date ? labelOf(time.date) : ''} ${times}`}
      </Text>
    </View>
  );
}
