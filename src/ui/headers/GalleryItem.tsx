import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

const anyColor = () =>
  `#${Math.floor(Math.random() * 0xffffff)
    .toString(16)
    .padStart(6, '0')}`;

/**
 * Shows a tile in a random colour in place of an image. Only the gallery of the component library
 * uses it.
 */
export function GalleryItem({ children }: { children?: ReactNode }) {
  const [backgroundColor] = useState(anyColor);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor }}>
      {children}
    </View>
  );
}
