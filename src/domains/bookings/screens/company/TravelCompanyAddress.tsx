import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { useGetCountryItems } from '@/domains/park';
import { useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import { Button } from '@/ui/buttons/Button';
import { CancelLink } from '@/ui/buttons/CancelLink';
import { FormControl } from '@/ui/forms/FormControl';
import { FormPicker } from '@/ui/forms/FormPicker';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  route: RouteProp<RootRoutes, 'TravelCompanyAddress'>;
}

const HOME = 'NL';

/** Lets the guest enter an address, and passes it to `setCustomAddress`. */
export function TravelCompanyAddress({ route }: Props) {
  const { setCustomAddress, address, bookingReference } = route.params;
  const text = useText();
  const { colors, space } = useTheme();
  const navigation = useNavigation();
  const { logScreenView } = useMetrics();
  useFocusEffect(useCallback(() => logScreenView('TravelCompanyAddress'), [logScreenView]));

  const { data: reservation } = useGetReservation({ bookingReference, includeMeta: false });
  const [form, setForm] = useState({
    postalCode: address?.postalCode ?? '',
    houseNumber: String(address?.houseNumber ?? ''),
    houseNumberExtension: address?.houseNumberExtension ?? '',
    streetName: address?.streetName ?? '',
    city: address?.city ?? '',
  });
  const [chosen, setChosen] = useState(address?.country?.code);
  const country = chosen || reservation?.mainTenant?.address?.country?.code || HOME;
  const countries = useGetCountryItems();
  // Adds an unknown country code to the list, because the form would otherwise select another
  // country.
  const items = countries.some(({ value }) => value === country)
    ? countries
    : [...countries, { value: country, label: country }];

  const { houseNumberExtension, ...required } = form;
  const isComplete = Object.values(required).every(Boolean);
  const field = (name: keyof typeof form) => ({
    testID: name,
    value: form[name],
    isValid: !['streetName', 'city'].includes(name) || form[name] !== '',
    onChangeText: (value: string) => setForm(current => ({ ...current, [name]: value })),
    autoCorrect: false,
  });
  const add = async () => {
    await setCustomAddress({ ...form, country: { code: country, name: null } });
    navigation.goBack();
  };

  return (
    <ScreenContainer style={{ backgroundColor: colors.white }}>
      <StickyHeader
        title={text('app.reservation.companions.addAddress')}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer
        topPadding={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: space.xl }}
      >
        <Text bold style={{ paddingBottom: 6 }}>
          {text('app.forms.labels.country')}
        </Text>
        <FormPicker
          border
          aria-label={text('app.forms.labels.country')}
          value={country}
          items={items}
          onValueChange={setChosen}
          style={{ marginBottom: space.xl }}
        />
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: space.m }}>
          <FormControl
            {...field('postalCode')}
            flex={4}
            style={{ minWidth: 108 }}
            label={text('app.forms.labels.zipcode')}
            placeholder="1234 AB"
            autoCapitalize="characters"
          />
          <FormControl
            {...field('houseNumber')}
            flex={3}
            style={{ minWidth: 104 }}
            label={text('app.forms.labels.houseNumber')}
            placeholder="32"
            keyboardType="numbers-and-punctuation"
          />
          <FormControl
            {...field('houseNumberExtension')}
            flex={2}
            style={{ minWidth: 68 }}
            optional
            label={text('app.forms.labels.houseNumberExtension')}
            placeholder="bis"
            autoCapitalize="none"
          />
        </View>
        <FormControl
          {...field('streetName')}
          label={text('app.forms.labels.street')}
          autoCapitalize="words"
        />
        <FormControl
          {...field('city')}
          label={text('app.forms.labels.city')}
          autoCapitalize="words"
        />
        <Button
          testID="add-address"
          disabled={!isComplete}
          onPress={add}
          style={{ backgroundColor: colors.secondary }}
        >
          <Button.Text color="white">{text('app.general.add')}</Button.Text>
        </Button>
        <CancelLink onPress={navigation.goBack} style={{ marginTop: space.xl }} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
