import { memo } from 'react';
import { View } from 'react-native';
import { brand } from '@/core/brand';
import type { ParkListItem } from '@/records/parks';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { usePictureGround } from '@/ui/images/usePictureGround';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient, legible } from '@/ui/theme/gradient';
import { spaceDefaults as space } from '@/ui/theme/scales';

/** Shape of a park's tile, and of the empty tiles that are shown while the parks are loading. */
export const tileShape = { aspectRatio: 1, borderRadius: 12 } as const;

interface Props {
  park: ParkListItem;
  onPress: (park: ParkListItem) => void;
}

/**
 * Shows an image of a park with its name and city. It is memoized, because the list re-renders
 * whenever it adds other tiles.
 */
export const ParkTile = memo(function Tile({ park, onPress }: Props) {
  const color = useSelectedAppearanceMode() === 'dark' ? 'black' : 'white';
  const backgroundColor = usePictureGround();
  const fill = { position: 'absolute', width: '100%', height: '100%' } as const;
  return (
    <TovemaPressable
      testID="park-tile"
      onPress={() => onPress(park)}
      style={[tileShape, { overflow: 'hidden', backgroundColor }]}
    >
      <TovemaImage
        remoteSource={park.images?.find(Boolean)}
        size="l"
        containerStyle={fill}
        style={fill}
      />
      <View
        style={[
          { flex: 1, justifyContent: 'flex-end', padding: space.m },
          gradient(180, 'rgba(0, 0, 0, 0) 45%', 'rgba(0, 0, 0, 0.7)'),
        ]}
      >
        <Text type="title" bold size="l" numberOfLines={2} color={color} style={legible}>
          {park.name}
        </Text>
        <Text numberOfLines={1} color={color} style={legible}>
          {park.address?.city}
        </Text>
      </View>
      {getHasOwnApp(brand, park.id).hasOwnApp && (
        <View
          style={{
            position: 'absolute',
            top: space.s,
            right: space.s,
            padding: space.s,
            borderRadius: 8,
            backgroundColor: 'rgba(0, 0, 0, 0.4)',
          }}
        >
          <CustomIcon name="exit-app" size="s" color={color} />
        </View>
      )}
    </TovemaPressable>
  );
});
