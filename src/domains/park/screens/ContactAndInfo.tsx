import { type RouteProp, useNavigation } from '@react-navigation/native';
import { StickyHeader } from '@/app/components/headers/StickyHeader';
import type { IconName } from '@/app/components/icons/CustomIcon';
import { ListItems } from '@/app/components/lists/ListItems';
import { ScreenContainer } from '@/app/components/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/app/components/screen/ScreenScrollContainer';
import type { RootRoutes } from '@/app/core/routes';
import { useText } from '@/app/i18n/texts';
import { useGetPark } from '@/domains/bookings';
import { sanitizePhone } from '@/domains/stay';

/** How to reach a park's reception. */
export function ContactAndInfo({ route }: { route: RouteProp<RootRoutes, 'ContactAndInfo'> }) {
  const text = useText();
  const navigation = useNavigation();
  const { data: park } = useGetPark({ parkCodeOverride: route.params?.parkCode });

  const call = (number: string) => `tel:${sanitizePhone(number)}`;
  const way = (id: 'whatsapp' | 'phone' | 'mail', icon: IconName, linkTo?: string | null) =>
    linkTo ? [{ id, title: text(`app.contactandinfo.${id}`), icon, linkTo }] : [];
  const numbers = (park?.otherPhones ?? []).flatMap((phone, index) =>
    phone?.number
      ? [
          {
            id: String(index),
            title: phone.description ?? '',
            subtitle: phone.number,
            icon: 'call' as const,
            linkTo: call(phone.number),
          },
        ]
      : [],
  );

  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.practical.reception.title')}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer topPadding={false}>
        <ListItems
          title={text('app.contactandinfo.getInTouch')}
          items={[
            ...way('whatsapp', 'whatsapp', park?.whatsapp),
            ...way('phone', 'call', park?.phone && call(park.phone)),
            ...way('mail', 'mail', park?.email && `mailto:${park.email}`),
          ]}
        />
        <ListItems title={text('app.contactandinfo.importantphonenumbers')} items={numbers} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
