import { View } from 'react-native';
import adventure from '@/assets/images/adventure.jpg';
import orlimontAdventure from '@/assets/images/orx/adventure.jpg';
import mascot from '@/assets/images/pimmo-app.jpg';
import { storeLinks, storePage } from '@/core/storeLinks';
import { useText } from '@/i18n/texts';
import { deviceInfo } from '@/platform/deviceInfo';
import { links } from '@/platform/links';
import { useGetPark } from '@/records/park';
import { BlockTitle } from '@/ui/text/BlockTitle';
import { BASELINE_INSET, spaceDefaults as space } from '@/ui/theme/scales';
import { useGetPromoService } from '../data/promoServices';
import { DigitalFunItem } from './DigitalFunItem';

/** Opens the first of the given URLs that the phone can open. */
async function openOneOf(addresses: (string | null | undefined)[]) {
  for (const address of addresses) {
    if (address && (await links.canOpen(address).catch(() => false))) return links.open(address);
  }
}

/**
 * Shows links to the operator's games: an adventure game if the park has one, and the mascot's app
 * if the phone's region is the Netherlands.
 */
export function DigitalFun({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const { data: promotions } = useGetPromoService({ parkCodeOverride: parkCode });
  const game = promotions?.digital.find(({ subcategory }) => subcategory === 'adventure');
  const isOrlimont = park?.id === 'ORX';
  const hasMascot = park !== undefined && !isOrlimont && deviceInfo.country() === 'NL';
  if (!game && !hasMascot) return null;

  return (
    <View style={{ marginVertical: space.l }}>
      <BlockTitle>{text('app.headers.digitalFun')}</BlockTitle>
      <View
        style={{
          flexDirection: 'row',
          gap: space.s,
          marginTop: space.m,
          marginHorizontal: -BASELINE_INSET,
        }}
      >
        {game && (
          <DigitalFunItem
            testID="adventure-game"
            title={text('app.promo.adventuregame.title')}
            subtitle={text('app.promo.adventuregame.sub')}
            picture={isOrlimont ? orlimontAdventure : adventure}
            onPress={() =>
              void openOneOf([
                storePage(isOrlimont ? storeLinks.adventureORX : storeLinks.adventureTVK),
                game.url,
              ])
            }
          />
        )}
        {hasMascot && (
          <DigitalFunItem
            testID="mascot-app"
            title={text('app.promo.pimmoapp.title')}
            subtitle={text('app.promo.pimmoapp.sub')}
            picture={mascot}
            onPress={() => void openOneOf([storePage(storeLinks.pimmo)])}
          />
        )}
      </View>
    </View>
  );
}
