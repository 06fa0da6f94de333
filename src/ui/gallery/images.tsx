import { View } from 'react-native';
import feedback from '@/assets/images/pimmo-feedback.jpg';
import startPicture from '@/assets/images/start.jpg';
import { GalleryItem } from '../headers/GalleryItem';
import { Pager } from '../headers/Pager';
import { ImageCacheProvider } from '../images/ImageCacheProvider';
import { TovemaImage } from '../images/TovemaImage';
import { TovemaSkiaImage } from '../images/TovemaSkiaImage';
import { useBadge } from '../images/useBadge';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;
const tile = { width: 100, height: 100, borderRadius: 8 };

export function Images() {
  return (
    <View style={row}>
      <TovemaImage localSource={feedback} style={tile} />
      <TovemaImage localSource={feedback} style={tile} resizeMode="contain" />
      <TovemaImage localSource={feedback} style={tile} animateOnLoad />
      <TovemaImage remoteSource="/a/plain/path.jpg" style={tile} />
      <TovemaImage remoteSource="/a/plain/path.jpg" noFallback style={tile} />
    </View>
  );
}

export const Pages = () => (
  <View style={{ marginHorizontal: -18 }}>
    <Pager images={[startPicture, feedback, startPicture]} height={240} />
  </View>
);

export const Tiles = () => (
  <View style={row}>
    {[1, 2, 3].map(number => (
      <View key={number} style={tile}>
        <GalleryItem />
      </View>
    ))}
  </View>
);

export function PicturesUnderSomething() {
  const picture = { localSource: feedback, width: 100, height: 100 };
  return (
    <ImageCacheProvider>
      <View style={row}>
        <View style={tile}>
          <TovemaSkiaImage {...picture} />
        </View>
        <View style={tile}>
          <TovemaSkiaImage {...picture} applyBlur />
        </View>
        <View style={tile}>
          <TovemaSkiaImage {...picture} showIconMask />
        </View>
      </View>
    </ImageCacheProvider>
  );
}

export function Badges() {
  const side = 170;
  const words = useBadge({ text: 'Tickets', icon: 'ticket', y: 20 });
  const icon = useBadge({ icon: 'ticket', y: 20, containerSize: side });
  const wide = useBadge({
    text: 'From edge to edge',
    borderRadius: 6,
    space: 's',
    y: 138,
    fullWidth: true,
  });
  const low = useBadge({ text: 'At the bottom' });
  return (
    <View style={row}>
      {[words, icon, wide, low].map(({ reactBadge, skiaBadge }, index) => (
        <View key={index} style={{ width: side, height: side }}>
          <TovemaSkiaImage localSource={feedback} width={side} height={side} badge={skiaBadge} />
          {reactBadge}
        </View>
      ))}
    </View>
  );
}
