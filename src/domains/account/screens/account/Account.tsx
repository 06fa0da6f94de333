import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { useGetReservation } from '@/records/reservation';
import { composeFullName } from '@/records/rules/fullName';
import { useUser } from '@/session/userContext';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { AwaitedContent } from '@/ui/content/Awaited';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BottomSheetProvider, useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ForgotPassword } from '../../components/signIn/ForgotPassword';
import { useGetProfile } from '../../data/profile';
import { AccountDeletionConfirmationComp } from './AccountDeletionConfirmationComp';

const genders = {
  Male: 'app.forms.labels.gender.man',
  Female: 'app.forms.labels.gender.woman',
} as const;

function AccountContent() {
  const text = useText();
  const { space } = useTheme();
  const { insets } = useScreenSize();
  const navigation = useNavigation();
  const { openBottomSheet, closeBottomSheet, isOpen } = useBottomSheet();
  const { isLoggedIn } = useUser();
  const { logEvent } = useMetrics();
  const query = useGetProfile();
  const { data } = query;
  // Keeps the last profile, so that it stays visible while the screen closes after the account was
  // deleted.
  const [profile, setProfile] = useState(data);
  if (data && data !== profile) setProfile(data);
  const { data: reservation } = useGetReservation({});
  const { firstName, middleName, lastName, emailAddress, gender } = profile ?? {};
  const genderText = genders[gender as keyof typeof genders];

  const report = useEffectEvent(() => logEvent('SettingsDetails'));
  useEffect(() => report(), []);

  // After the account was deleted, closes the open bottom sheet first, and then this screen.
  const leave = useEffectEvent(() => (isOpen ? closeBottomSheet() : navigation.goBack()));
  useEffect(() => {
    if (!isLoggedIn) leave();
  }, [isLoggedIn, isOpen]);

  const changeDetails = () => {
    logEvent('SettingsDetailsUpdate');
    links.open(text('app.website.mytovema'));
  };

  const deleteAccount = () => {
    if (reservation?.bookingReference) {
      return showAlert(
        text('app.login.delete.errorActiveReservation.title'),
        text('app.login.delete.errorActiveReservation.text'),
      );
    }
    openBottomSheet({
      key: 'delete-account',
      title: text('app.login.delete.confirmation.title'),
      keyboardShouldPersistTaps: 'handled',
      component: AccountDeletionConfirmationComp,
    });
  };

  return (
    <ScreenContainer>
      <StickyHeader title={text('app.headers.account')} showClose navigation={navigation} />
      <ScreenScrollContainer topPadding={false}>
        {profile ? (
          <ListItems
            title={text('app.profile.account.personalData')}
            items={[
              {
                id: 'salutation',
                title: text('app.profile.account.personalData.salutation'),
                subtitle: genderText ? text(genderText) : '-',
              },
              {
                id: 'name',
                title: text('app.profile.account.personalData.name'),
                subtitle: composeFullName(firstName, middleName, lastName),
              },
              {
                id: 'email',
                title: text('app.profile.account.personalData.email'),
                subtitle: emailAddress ?? '',
              },
            ]}
          />
        ) : (
          <AwaitedContent query={query} />
        )}
        <TovemaPressable
          role="link"
          hitSlop={12}
          onPress={changeDetails}
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            alignSelf: 'flex-start',
            gap: space.s,
            marginBottom: space.m,
          }}
        >
          <Text color="tertiary" bold>
            {text('app.profile.account.personalData.change')}
          </Text>
          <CustomIcon name="exit-app" color="tertiary" />
        </TovemaPressable>
        <ListItems
          title={text('app.profile.account.loginData')}
          items={[
            {
              id: 'password',
              title: text('app.profile.account.loginData.password'),
              subtitle: '*'.repeat(11),
              rightIcon: 'edit',
              testId: 'change-password',
              bottomSheet: {
                key: 'reset-password',
                title: text('app.profile.account.loginData.change'),
                keyboardShouldPersistTaps: 'handled',
                component: () => <ForgotPassword isChange email={emailAddress ?? ''} />,
              },
            },
          ]}
        />
      </ScreenScrollContainer>
      <View style={{ alignItems: 'center', paddingBottom: insets.bottom + space.l }}>
        <TovemaPressable testID="delete-account" hitSlop={12} onPress={deleteAccount}>
          <Text color="attention" center>
            {text('app.login.delete.buttonText')}
          </Text>
        </TovemaPressable>
      </View>
    </ScreenContainer>
  );
}

/**
 * Shows the guest's personal details. Its own provider lets bottom sheets open above this screen.
 */
export const Account = () => (
  <BottomSheetProvider>
    <AccountContent />
  </BottomSheetProvider>
);
