import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { getCurrentUnix } from '@/core/clock';
import { type Change, useFields } from '@/core/useFields';
import { useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import { Button } from '@/ui/buttons/Button';
import { FormControl } from '@/ui/forms/FormControl';
import { Column } from '@/ui/screen/Column';
import { useCloseOwnSheet } from '@/ui/sheet/useCloseOwnSheet';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Consent, ForWho } from '../components/WishFields';
import { nameOf } from '../data/nameOf';
import { useLateSurvey } from '../data/survey';
import { useGetWish } from '../data/wish';
import { useWishOrder } from '../data/wishOrder';
import { requestOf } from '../rules/request';
import { useWishingTree } from '../useWishingTree';

/** Lets the guest write a wish in a bottom sheet. */
export function MakeAWish() {
  const text = useText();
  const { space } = useTheme();
  const { navigate } = useNavigation();
  const closeSheet = useCloseOwnSheet();
  const { logScreenView } = useMetrics();
  const { data: booking } = useGetReservation({ includeMeta: false });
  const { data: existing } = useGetWish();
  const { wishingTreeEnabled } = useWishingTree();
  const { isBusy, isRefused, onChange, send } = useWishOrder();
  const askLater = useLateSurvey('wishing_tree_form_leave');
  useEffect(() => logScreenView('MakeAWishSheet'), [logScreenView]);
  useEffect(() => askLater, [askLater]);

  const [values, setValues] = useFields({
    chosen: [] as string[],
    wish: '',
    agreedToTerms: false,
    consentRecording: false,
  });
  const change = (changed: Change<typeof values>) => {
    setValues(changed);
    onChange();
  };
  const { chosen, wish, agreedToTerms, consentRecording } = values;

  const me = nameOf(booking?.mainTenant);
  const companions = (booking?.travelCompanions ?? []).map(nameOf).filter(Boolean);
  const forWho = companions.length > 0 ? chosen : [me];
  const isWritten = wish.trim() !== '' && !isRefused;
  const isComplete = forWho.length > 0 && isWritten && agreedToTerms && consentRecording;

  const submit = () => {
    if (!booking) return;
    // Closes the keyboard, because the text field shows an error only after it has lost the focus.
    Keyboard.dismiss();
    void send({
      request: requestOf(booking, { wish, forWho, me }, getCurrentUnix()),
      forWho,
      onHung() {
        closeSheet();
        navigate('MakeAWishConfirmation');
      },
    });
  };

  return (
    <Column style={{ paddingHorizontal: space.l, paddingTop: space.l }}>
      {companions.length > 0 && (
        <ForWho
          me={me}
          companions={companions}
          chosen={chosen}
          onChange={choose => change(({ chosen }) => ({ chosen: choose(chosen) }))}
        />
      )}
      <FormControl
        testID="wish"
        multiline
        label={text('app.festivities.christmas.wishingTree.makeAWish.wishLabel')}
        placeholder={text('app.festivities.christmas.wishingTree.makeAWish.wishPlaceholder')}
        value={wish}
        isValid={isWritten}
        errorMessage={
          isRefused ? text('app.festivities.christmas.wishingTree.makeAWish.refused') : undefined
        }
        onChangeText={words => change({ wish: words })}
      />
      <Consent
        text={text('app.festivities.christmas.wishingTree.makeAWish.terms')}
        value={agreedToTerms}
        onChange={isAgreed => change({ agreedToTerms: isAgreed })}
      />
      <Consent
        text={text('app.festivities.christmas.wishingTree.makeAWish.consentRecording')}
        value={consentRecording}
        onChange={hasConsent => change({ consentRecording: hasConsent })}
      />
      <Button
        testID="send-wish"
        aria-busy={isBusy}
        disabled={isBusy || !isComplete || !wishingTreeEnabled || Boolean(existing)}
        onPress={submit}
        style={{ marginTop: space.m, marginBottom: space.m }}
      >
        {isBusy ? (
          <Button.ActivityIndicator />
        ) : (
          <Button.Text>{text('app.festivities.christmas.wishingTree.makeAWish.send')}</Button.Text>
        )}
      </Button>
      <Button type="transparent" testID="close" onPress={closeSheet}>
        <Button.Text color="dark">{text('app.general.cancel')}</Button.Text>
      </Button>
    </Column>
  );
}
