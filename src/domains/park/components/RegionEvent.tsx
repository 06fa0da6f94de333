import { useText } from '@/i18n/texts';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { DetailScreen } from '@/ui/screen/DetailScreen';
import type { POI } from '../data/poi';
import { getEventDatesText } from '../rules/eventDates';
import { findEvent } from '../rules/poi';
import { MoreInfo } from './MoreInfo';

export function RegionEvent({ pois, id }: { pois: readonly POI[]; id: string }) {
  const text = useText();
  const event = findEvent(pois, id);
  const days = getEventDatesText(text, event?.dates ?? []);
  return (
    <DetailScreen title={event?.name} image={event?.image} badge={{ icon: 'calendar', text: days }}>
      <TitleAndDescription name={event?.name ?? ''} description={event?.description ?? ''}>
        <MoreInfo
          locationId={event?.id}
          locationName={event?.name}
          address={event?.address}
          website={event?.website}
        />
      </TitleAndDescription>
    </DetailScreen>
  );
}
