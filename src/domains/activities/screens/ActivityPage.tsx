import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { getCurrentUnix } from '@/core/clock';
import { hasFailed } from '@/data/failures';
import { useGetPromoService, useOpeningHours } from '@/domains/park';
import { readableDayByDate } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetFacilities } from '@/records/facilities';
import { ActionButtonBar } from '@/ui/bars/ActionBar';
import { Button } from '@/ui/buttons/Button';
import { DetailScreenBadge } from '@/ui/content/DetailScreenBadge';
import { LoadingFailed } from '@/ui/content/LoadingFailed';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { DetailScreen } from '@/ui/screen/DetailScreen';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ActivityDetails } from '../components/ActivityDetails';
import type { ParkActivity } from '../data/activities';
import { useGetActivityDetails } from '../data/activityMeta';
import { useCalendarExport } from '../data/useCalendarExport';
import { isSignUpOpen } from '../rules/signUpState';

interface Props {
  activity: ParkActivity;
  parkCode: string;
}

export function ActivityPage({ activity, parkCode }: Props) {
  const { name, description, time, media, signUpNeeded } = activity;
  const text = useText();
  const { colors, space } = useTheme();
  const { navigate } = useNavigation();
  const formatTimes = useOpeningHours();
  const addToCalendar = useCalendarExport({ parkCode });
  const { data: facilities } = useGetFacilities({ parkCodeOverride: parkCode });
  const signUp = useGetActivityDetails({ reservationId: time?.reservationId });
  const meta = signUp.data;

  const { data: promotions } = useGetPromoService({ parkCodeOverride: parkCode });
  // URL of the web page on which guests reserve activities of this park.
  const bookingPage = activity.iReserve
    ? promotions?.activities.find(({ subcategory }) => subcategory === 'reservations')?.url
    : undefined;

  const findFacility = (id?: string | null) =>
    id ? facilities?.find(each => each.id === id) : undefined;
  const facility = findFacility(activity.locationId);
  const reservationFacility = findFacility(activity.reserveFacilityID);
  const isOpen = isSignUpOpen(meta, getCurrentUnix());
  const isFull = meta?.Free === 0;
  const minimumLength = name?.toLowerCase().includes('skyflyer')
    ? text('app.activities.minimumLength.skyflyer')
    : undefined;

  const times = formatTimes(time?.startTime, time?.endTime, time?.displayHint);

  return (
    <DetailScreen
      title={name}
      image={media}
      bar={
        bookingPage && (
          <ActionButtonBar
            testID="book-elsewhere"
            icon="exit-app"
            label={text('app.general.book')}
            onPress={() => links.open(bookingPage)}
          />
        )
      }
      badge={{ icon: 'clock', text: `${readableDayByDate(text, time?.date)} ${times}` }}
    >
      {minimumLength && (
        <DetailScreenBadge
          text={`${text('app.activities.minimumLength')}: ${minimumLength}`}
          icon="information-circular"
          color="attention"
        />
      )}
      <TitleAndDescription
        name={name ?? ''}
        description={description ?? ''}
        customLabel={signUpNeeded && <SignUpNeeded place={reservationFacility?.name} />}
      >
        {time && name && (
          <Button
            type="transparent"
            testID="add-to-calendar"
            disabled={isFull}
            onPress={() => void addToCalendar(activity, facility)}
            style={{ marginTop: space.l, borderColor: colors.light }}
          >
            <Button.Icon name="calendar" color="tertiary" />
            <Button.Text color="tertiary">
              {text('app.activities.addToCalendar.buttonText')}
            </Button.Text>
          </Button>
        )}
      </TitleAndDescription>
      <ActivityDetails
        activity={activity}
        facility={facility}
        reservationFacility={reservationFacility}
        minimumLength={minimumLength}
      />
      {!meta && hasFailed(signUp) && <LoadingFailed query={signUp} />}
      {isOpen && (
        <>
          <Button
            testID="sign-up"
            disabled={isFull}
            onPress={() => navigate('ActivitySignup', { activity })}
            style={{ marginBottom: 8 }}
          >
            <Button.Text>{text('app.forms.signup')}</Button.Text>
          </Button>
          <Text size="s" italic color="gray">
            {meta?.Free
              ? `${text('app.activities.signup.openspots1')}${meta.Free}${text('app.activities.signup.openspots2')}`
              : text('app.activities.signup.nospots')}
          </Text>
        </>
      )}
    </DetailScreen>
  );
}

function SignUpNeeded({ place }: { place?: string | null }) {
  const text = useText();
  const { space } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}>
      <CustomIcon name="calendar" color="primary" />
      <Text size="s" bold color="dark" style={{ flexShrink: 1 }}>
        {text('app.activities.signupneeded.long')}
        {place ? <Text size="s" color="gray">{` · ${place}`}</Text> : null}
      </Text>
    </View>
  );
}
