import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { type MessageId, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetReservation } from '@/records/reservation';
import { composeFullName } from '@/records/rules/fullName';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { ListItems } from '@/ui/lists/ListItems';
import { Column } from '@/ui/screen/Column';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

const salutations: Partial<Record<number, MessageId>> = {
  1: 'app.forms.labels.gender.man',
  2: 'app.forms.labels.gender.woman',
};

/**
 * Shows the details of a lead guest who has also made the booking. The guest can change them only
 * on the website.
 */
export function TravelCompanyBooker({ bookingReference }: { bookingReference?: string }) {
  const text = useText();
  const { space } = useTheme();
  const { closeBottomSheet } = useBottomSheet();
  const { logEvent, logScreenView } = useMetrics();
  const { data: reservation } = useGetReservation({ bookingReference, includeMeta: false });
  const { gender, firstName, middleName, lastName, email } = reservation?.mainTenant ?? {};
  const salutation = salutations[gender ?? 0];

  useFocusEffect(
    useCallback(() => {
      logScreenView('TravelCompanyBooker');
      logEvent('MainTenantView');
    }, [logEvent, logScreenView]),
  );

  const change = () => {
    logEvent('SettingsDetailsUpdate');
    links.open(text('app.website.mytovema'));
    closeBottomSheet();
  };

  return (
    <Column style={{ paddingHorizontal: space.l }}>
      <ListItems
        title={text('app.profile.account.personalData')}
        items={[
          {
            id: 'salutation',
            title: text('app.profile.account.personalData.salutation'),
            subtitle: salutation && text(salutation),
          },
          {
            id: 'name',
            title: text('app.profile.account.personalData.name'),
            subtitle: composeFullName(firstName, middleName, lastName),
          },
          {
            id: 'email',
            title: text('app.profile.account.personalData.email'),
            subtitle: email ?? '',
          },
        ]}
      />
      <TovemaPressable
        role="link"
        hitSlop={12}
        onPress={change}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          alignSelf: 'flex-start',
          gap: space.s,
          marginBottom: space.l,
        }}
      >
        <CustomIcon name="edit" color="tertiary" />
        <Text color="tertiary" bold>
          {text('app.profile.account.personalData.change')}
        </Text>
      </TovemaPressable>
    </Column>
  );
}

/** Shows the lead guest's details as a screen instead of a bottom sheet. */
export function TravelCompanyBookerScreen({
  route,
}: {
  route: RouteProp<RootRoutes, 'TravelCompanyBooker'>;
}) {
  const text = useText();
  const navigation = useNavigation();
  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.reservation.companions.mainTenant')}
        showClose
        navigation={navigation}
      />
      <View style={{ flex: 1 }}>
        <TravelCompanyBooker {...route.params} />
      </View>
    </ScreenContainer>
  );
}
