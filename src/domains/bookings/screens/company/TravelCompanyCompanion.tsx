import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { getCurrentUnix } from '@/core/clock';
import type { RootRoutes } from '@/core/routes';
import { fromUnixNumber } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';
import { composeFullName } from '@/records/rules/fullName';
import { Button } from '@/ui/buttons/Button';
import { CancelLink } from '@/ui/buttons/CancelLink';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { FormControl } from '@/ui/forms/FormControl';
import { GenderSelector } from '@/ui/forms/GenderSelector';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useGoBackHandler } from '@/ui/screen/useGoBackHandler';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { getBirthBounds } from '../../rules/companionForm';
import { getAgeCategoryText } from '../../rules/travelCompany';
import { AddressSelector } from './AddressSelector';
import { useCompanionForm } from './useCompanionForm';

interface Props {
  route: RouteProp<RootRoutes, 'TravelCompanyCompanion'>;
}

/** Lets the guest edit the details of a person in the travel party. */
export function TravelCompanyCompanion({ route: { params } }: Props) {
  const { logEvent, logScreenView } = useMetrics();
  const { bookingReference, sequenceNumber, title } = params;
  const query = useGetReservation({ bookingReference, includeMeta: false });
  useFocusEffect(
    useCallback(() => {
      logScreenView('TravelCompanyCompanion');
      logEvent('TravelCompanionView', { companionId: sequenceNumber });
    }, [logEvent, logScreenView, sequenceNumber]),
  );
  if (!query.data) return <AwaitedScreen title={title} query={query} />;
  return <Form reservation={query.data} refetch={query.refetch} params={params} />;
}

interface FormProps {
  reservation: ReservationRecord;
  refetch: Parameters<typeof useCompanionForm>[1];
  params: RootRoutes['TravelCompanyCompanion'];
}

function Form({ reservation, refetch, params }: FormProps) {
  const text = useText();
  const { colors, space } = useTheme();
  const navigation = useNavigation();
  const companion = useCompanionForm(reservation, refetch, params);
  const { person, form, change, isRight, isChanged, isSending } = companion;

  const ages = person && 'ageCategory' in person ? person : {};
  const ageText = getAgeCategoryText(text, ages);
  const { earliest, latest } = getBirthBounds(reservation.arrivalDate || getCurrentUnix(), ages);
  const name = composeFullName(person?.firstName, person?.middleName, person?.lastName);

  const askBefore = (leave: () => void) =>
    showAlert(
      text('app.conversation.companion.abortTitle'),
      text('app.conversation.companion.abortText'),
      [
        { text: text('app.conversation.companion.abortNegative'), style: 'cancel' },
        {
          text: text('app.conversation.companion.abortPositive'),
          // While the alert was open, a link can have opened another screen. `leave` would close
          // that screen instead of this one.
          onPress: () => navigation.isFocused() && leave(),
        },
      ],
    );
  // No warning is needed while the app is saving the changes, because leaving the screen doesn't
  // cancel the request.
  const mayBeLost = isChanged && !isSending;
  useGoBackHandler(() => {
    if (mayBeLost) askBefore(navigation.goBack);
    return mayBeLost;
  }, mayBeLost);

  return (
    <ScreenContainer style={{ backgroundColor: colors.white }}>
      <StickyHeader
        title={name || `${text('app.reservation.companions.data')} ${params.title}`}
        showClose
        navigation={navigation}
        beforeClose={leave => !mayBeLost || askBefore(leave)}
      />
      <ScreenScrollContainer
        topPadding={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: space.xl }}
      >
        <GenderSelector selected={form.gender} onSelect={gender => change({ gender })} />
        <View style={{ flexDirection: 'row', gap: space.m }}>
          <FormControl
            testID="first-name"
            flex={5}
            label={text('app.forms.labels.firstName')}
            value={form.firstName}
            isValid
            onChangeText={firstName => change({ firstName })}
            autoCapitalize="words"
            autoCorrect={false}
          />
          <FormControl
            flex={2}
            label={text('app.forms.labels.middleNameShort')}
            value={form.middleName}
            isValid
            optional
            onChangeText={middleName => change({ middleName })}
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
        <FormControl
          testID="last-name"
          label={text('app.forms.labels.lastName')}
          value={form.lastName}
          isValid
          onChangeText={lastName => change({ lastName })}
          autoCapitalize="words"
          autoCorrect={false}
        />
        <FormControl
          testID="birth-date"
          date
          label={text('app.forms.labels.birthDay')}
          sublabel={ageText && `(${ageText})`}
          value={form.birthDate}
          isValid={isRight.birthDate}
          minimumDate={fromUnixNumber(earliest)}
          maximumDate={latest === undefined ? undefined : fromUnixNumber(latest)}
          onChangeText={birthDate => change({ birthDate })}
        />
        <FormControl
          testID="phone"
          optional
          label={text('app.forms.labels.phone')}
          placeholder="+31612345678"
          value={form.phone}
          isValid={isRight.phone}
          errorMessage={text('app.forms.error.phone')}
          onChangeText={phone => change({ phone })}
          keyboardType="phone-pad"
        />
        <AddressSelector
          addresses={companion.choices}
          selected={companion.selected}
          onSelect={index => companion.pick(companion.choices[index]?.address)}
          setCustomAddress={companion.setCustomAddress}
          bookingReference={params.bookingReference}
        />
        <Button
          testID="save-companion"
          disabled={!companion.isComplete || isSending}
          aria-busy={isSending}
          aria-label={text('app.general.save')}
          onPress={companion.send}
          style={{ marginTop: space.xl, backgroundColor: colors.secondary }}
        >
          {isSending ? (
            <Button.ActivityIndicator />
          ) : (
            <Button.Text color="white">{text('app.general.save')}</Button.Text>
          )}
        </Button>
        <CancelLink
          // Leaving the screen wouldn't cancel the request.
          disabled={isSending}
          onPress={companion.cancel}
          style={{ marginTop: space.xl }}
        />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
