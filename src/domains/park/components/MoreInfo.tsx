import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { externalNavigateToLocation } from '@/domains/maps';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { Button } from '@/ui/buttons/Button';
import type { IconName } from '@/ui/icons/CustomIcon';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Address {
  street?: string | null;
  streetNumber?: string | null;
  zipcode?: string | null;
  city?: string | null;
}

interface Props {
  title?: string;
  /** Name and id of the place, for analytics. */
  locationName?: string | null;
  locationId?: string | null;
  address?: Address | null;
  website?: string | null;
}

/** Shows the address of a place, with buttons for the route and the website. */
export function MoreInfo({ title, locationName, locationId, address, website }: Props) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { street, streetNumber, zipcode, city } = address ?? {};
  if (!street && !city && !website) return null;

  const showRoute = () => {
    logEvent('PlanRoute');
    logEvent('ViewRouteToPOI', {
      name: locationName,
      activity_name: locationName,
      activity_id: locationId,
    });
    void externalNavigateToLocation({ street, streetNumber, city });
  };
  const openWebsite = (address: string) => {
    logEvent('ExternalLink', { link: address, location: 'button' });
    links.open(address.startsWith('http') ? address : `https://${address}`);
  };

  return (
    <View style={{ marginTop: space.xl }}>
      {title && (
        <Text type="title" size="l" bold role="heading" style={{ marginBottom: space.s }}>
          {title}
        </Text>
      )}
      {street && (
        <Text color="dark" style={{ lineHeight: 26 }}>
          {[street, streetNumber].filter(Boolean).join(' ')}
        </Text>
      )}
      {city && (
        <Text color="dark" style={{ lineHeight: 26 }}>
          {[zipcode, city].filter(Boolean).join(' ')}
        </Text>
      )}
      <View style={{ flexDirection: 'row', gap: space.m, marginTop: space.l }}>
        {(street || city) && (
          <Way
            icon="navigate"
            label={text('app.components.detail.moreinfo.address')}
            onPress={showRoute}
          />
        )}
        {website && (
          <Way
            icon="globe"
            label={text('app.components.detail.moreinfo.website')}
            onPress={() => openWebsite(website)}
          />
        )}
      </View>
    </View>
  );
}

function Way({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Button
      type="transparent"
      role="link"
      onPress={onPress}
      style={{ flex: 1, borderColor: colors.light }}
    >
      <Button.Icon name={icon} color="tertiary" />
      <Button.Text color="tertiary" numberOfLines={1} style={{ flexShrink: 1 }}>
        {label}
      </Button.Text>
    </Button>
  );
}
