import { useNavigation } from '@react-navigation/native';
import { createRef, useState } from 'react';
import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { FormControl } from '@/ui/forms/FormControl';
import { GenderSelector } from '@/ui/forms/GenderSelector';
import type { TextFieldHandle } from '@/ui/forms/TextField';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { BottomSheetProvider, useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ShowPassword } from '../../components/ShowPassword';
import { PasswordStrength } from './PasswordStrength';
import { Terms } from './Terms';
import { useAccountCreation } from './useAccountCreation';

function CreateAccount({ openBelow }: { openBelow: (config: BottomSheetConfig) => void }) {
  const text = useText();
  const { colors, space } = useTheme();
  const navigation = useNavigation();
  const { form, isRight, isComplete, change, isSending, send } = useAccountCreation(openBelow);
  const [isHidden, setIsHidden] = useState(true);

  const [fields] = useState(() => Array.from({ length: 6 }, () => createRef<TextFieldHandle>()));
  /**
   * Returns props for the field with this number. The keyboard’s return key then moves to the next
   * field.
   */
  const inTurn = (turn: number) =>
    ({
      ref: fields[turn],
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => fields[turn + 1]?.current?.focus(),
    }) as const;
  const name = { autoCapitalize: 'words', autoCorrect: false } as const;
  const secret = {
    secureTextEntry: isHidden,
    textContentType: isHidden ? 'newPassword' : 'none',
    autoComplete: 'new-password',
    autoCorrect: false,
    autoCapitalize: 'none',
  } as const;

  return (
    <ScreenContainer style={{ backgroundColor: colors.white }}>
      <StickyHeader title={text('app.login.createAccount')} showClose navigation={navigation} />
      <ScreenScrollContainer
        topPadding={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: space.xl }}
      >
        <GenderSelector selected={form.gender} onSelect={gender => change({ gender })} />
        <View style={{ flexDirection: 'row', gap: space.m }}>
          <FormControl
            {...name}
            {...inTurn(0)}
            flex={5}
            label={text('app.forms.labels.firstName')}
            value={form.firstName}
            isValid={isRight.firstName}
            onChangeText={firstName => change({ firstName })}
            textContentType="givenName"
            autoComplete="given-name"
          />
          <FormControl
            {...inTurn(1)}
            flex={2}
            label={text('app.forms.labels.middleNameShort')}
            value={form.middleName}
            isValid
            optional
            onChangeText={middleName => change({ middleName })}
            textContentType="middleName"
            autoComplete="additional-name"
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
        <FormControl
          {...name}
          {...inTurn(2)}
          label={text('app.forms.labels.lastName')}
          value={form.lastName}
          isValid={isRight.lastName}
          onChangeText={lastName => change({ lastName })}
          textContentType="familyName"
          autoComplete="family-name"
        />
        <FormControl
          {...inTurn(3)}
          label={text('app.forms.labels.email')}
          placeholder={text('app.reservation.companions.emailaddress.placeholder')}
          value={form.email}
          isValid={isRight.email}
          errorMessage={text('app.forms.error.emailaddress')}
          // Removes spaces, because keyboards add one after a suggested email address.
          onChangeText={email => change({ email: email.trim() })}
          keyboardType="email-address"
          textContentType="emailAddress"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <FormControl
          {...secret}
          {...inTurn(4)}
          label={text('app.forms.labels.password')}
          value={form.password}
          isValid={isRight.password}
          onChangeText={password => change({ password })}
          style={{ paddingBottom: space.m }}
        >
          <ShowPassword isHidden={isHidden} onChange={setIsHidden} />
        </FormControl>
        <PasswordStrength password={form.password} />
        <FormControl
          {...secret}
          {...inTurn(5)}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          label={text('app.forms.labels.passwordConfirmation')}
          value={form.passwordConfirmation}
          isValid={isRight.passwordConfirmation}
          onChangeText={passwordConfirmation => change({ passwordConfirmation })}
          style={{ paddingTop: space.xl }}
        />
        <Terms
          isAccepted={form.agreedToTerms}
          onChange={agreedToTerms => change({ agreedToTerms })}
        />
        <Button
          testID="create-account"
          disabled={!isComplete}
          aria-busy={isSending}
          onPress={send}
          style={{ marginTop: space.xl, backgroundColor: colors.secondary }}
        >
          {isSending ? (
            <Button.ActivityIndicator />
          ) : (
            <Button.Text color="white">{text('app.general.send')}</Button.Text>
          )}
        </Button>
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

/**
 * Shows the form for a new account, and then the bottom sheet for the access code. If the guest has
 * already closed this screen, `openBelow` opens the bottom sheet on the screen below.
 */
export function CreateAccountWrapper() {
  const openBottomSheet = useSheetOpener();
  return (
    <BottomSheetProvider>
      <CreateAccount openBelow={openBottomSheet} />
    </BottomSheetProvider>
  );
}
