import { type RouteProp, useRoute } from '@react-navigation/native';
import { useText } from '@/i18n/texts';
import { Delay } from '@/ui/screen/Delay';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { AccomodationInformationFooterButton } from './AccomodationInformationFooterButton';
import { ListSections } from './ListSections';

type Feature = { name: string | null } | null;
interface FeatureGroup {
  name: string | null;
  features: Feature[] | null;
}

interface Content {
  featureGroups: FeatureGroup[];
  campingFacilities: Feature[];
}
const useContent = () => useRoute<RouteProp<{ tab: Content }>>().params;

export function AccommodationFeatures() {
  const { featureGroups } = useContent();
  return (
    <Delay>
      <ScreenScrollContainer>
        <ListSections>
          {featureGroups.map((group, index) => (
            <Group key={index} {...group} />
          ))}
        </ListSections>
        <AccomodationInformationFooterButton />
      </ScreenScrollContainer>
    </Delay>
  );
}

export function CampingFacilities() {
  const text = useText();
  const { campingFacilities } = useContent();
  return (
    <Delay>
      <ScreenScrollContainer>
        <ListSections>
          <Group
            name={text('app.reservation.myAccommodation.campingFacilities')}
            features={campingFacilities}
          />
        </ListSections>
      </ScreenScrollContainer>
    </Delay>
  );
}

const Group = ({ name, features }: FeatureGroup) => (
  <>
    <Text type="title" size="l" bold role="heading" style={{ marginBottom: space.m }}>
      {name}
    </Text>
    {features?.map((feature, index) => (
      <Text key={index} color="dark" style={{ lineHeight: 26 }}>
        {`• ${feature?.name ?? ''}`}
      </Text>
    ))}
  </>
);
