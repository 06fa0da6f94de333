import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import goodToKnow from '@/assets/images/blur-images/parkplattegrond.jpg';
import { sanitizePhone } from '@/core/contact';
import type { RootRoutes } from '@/core/routes';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { capitalizedFirstLetter, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetFacilities } from '@/records/facilities';
import { useGetPark } from '@/records/park';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { Table } from '@/ui/content/Table';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { ListItems } from '@/ui/lists/ListItems';
import { DetailScreen } from '@/ui/screen/DetailScreen';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { MoreInfo } from '../components/MoreInfo';
import { OpeningHours } from '../components/OpeningHours';
import { useContactWays } from '../components/useContactWays';

/** Shows the contact details and opening hours of a park's reception, and general information. */
export function ContactAndInfo({ route }: { route: RouteProp<RootRoutes, 'ContactAndInfo'> }) {
  const { parkCode } = route.params;
  const text = useText();
  const { isTablet } = useDeviceInfo();
  const { logEvent, logScreenView } = useMetrics();
  const query = useGetPark({ parkCodeOverride: parkCode });
  const park = query.data;
  const found = useGetFacilities({ parkCodeOverride: parkCode });
  const facilities = found.data;
  const contactWays = useContactWays(park);
  useFocusEffect(useCallback(() => logScreenView('ContactAndInfo'), [logScreenView]));

  const title = text('app.practical.reception.title');
  if (!park) return <AwaitedScreen title={title} query={query} />;

  const findFacility = (category: string) =>
    facilities?.find(({ categories }) => categories?.includes(category));
  const reception = findFacility('contactAndInfo');
  const wifi = findFacility('wifi');
  const numbers = (park.otherPhones ?? []).map(phone => {
    const { number, description } = phone ?? {};
    return {
      label: description ?? '',
      value: number ?? '',
      onValuePress: number
        ? () => {
            logEvent('CallEmergencyNumber', { emergency_name: description });
            links.open(`tel:${sanitizePhone(number)}`);
          }
        : undefined,
    };
  });

  return (
    <DetailScreen
      title={title}
      image={reception?.media}
      awaitsImage={!facilities && found.errorUpdateCount === 0}
      testId="contact-scroll"
    >
      <TitleAndDescription name={park.name ?? ''} description={reception?.description ?? undefined}>
        <MoreInfo
          title={text('app.contactandinfo.address')}
          locationName={park.name}
          address={park.address}
        />
      </TitleAndDescription>
      <View style={isTablet && { flexDirection: 'row', gap: space.xxl }}>
        {Boolean(reception?.openingHours?.length) && (
          <View style={isTablet && { flex: 1 }}>
            <OpeningHours openingHours={reception?.openingHours} />
          </View>
        )}
        <View style={isTablet && { flex: 1 }}>
          <ListItems
            title={text('app.contactandinfo.getInTouch')}
            items={contactWays}
            style={{ marginVertical: space.m }}
          />
        </View>
      </View>
      {findFacility('goodToKnow') && (
        <ListItems
          title={text('app.contactandinfo.answersToYourQuestions.title')}
          items={[
            {
              id: 'good-to-know',
              title: text('app.practical.goodToKnow.title'),
              subtitle: text('app.practical.goodToKnow.subtitle'),
              localImage: goodToKnow,
              blurImage: true,
              icon: 'information-circular',
              navigateTo: 'AtThePark',
              navigateParams: { parkCode, category: 'goodToKnow' },
            },
          ]}
        />
      )}
      {wifi && (
        <View style={{ marginVertical: space.xl }}>
          <Text type="title" size="l" bold role="heading" style={{ marginBottom: space.s }}>
            {capitalizedFirstLetter(wifi.name)}
          </Text>
          <Text color="dark" style={{ lineHeight: 26 }}>
            {wifi.description}
          </Text>
        </View>
      )}
      {numbers.length > 0 && (
        <Table
          title={text('app.contactandinfo.importantphonenumbers')}
          items={numbers}
          boldLabel={false}
        />
      )}
    </DetailScreen>
  );
}
