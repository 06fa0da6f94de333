import type { ReactNode, Ref } from 'react';

/** Milliseconds after which a guest no longer waits for tiles that don't come. */
export const LONGEST_WAIT = 10_000;

/** Degrees. */
export interface Place {
  latitude: number;
  longitude: number;
}

/** A centre with the full spans around it. */
export interface MapRegion extends Place {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface Bounds {
  west: number;
  south: number;
  east: number;
  north: number;
}

/** What the guest sees. At zoom 0 the world is one tile wide, and every level doubles it. */
export interface View {
  region: MapRegion;
  zoom: number;
}

export interface MapHandle {
  /** Leaves so many points free at every edge, and takes so many milliseconds. */
  fit(bounds: Bounds, margin: number, ms: number): void;
  flyTo(place: Place, ms: number): void;
}

export interface VectorMapProps {
  ref?: Ref<MapHandle>;
  /** Of a style document. A new one is drawn under what stands on the map. */
  styleUrl: string;
  start: Place & { zoom: number };
  minZoom?: number;
  /** North stays up, and the guest looks straight down. */
  isFlat?: boolean;
  /** Points above the compass, which shows once the guest has turned the map. */
  compassTop?: number;
  /** Behind its needle, in a browser: a phone draws its own. */
  compassColor?: string;
  /** Everything is drawn for the first time, but for tiles that take too long. */
  onReady: (view: View) => void;
  /** With every frame in which it moves. */
  onMove: (view: View) => void;
  onTap: (place: Place) => void;
  /** The style could not be had, so nothing will be drawn. */
  onFailed: () => void;
  children?: ReactNode;
}

export interface MapAnchorProps extends Place {
  /** The higher one covers the lower one. */
  level?: number;
  /** With it a finger can move it, and this hears where it was let go. */
  onDragEnd?: ((place: Place) => void) | undefined;
  /** Stand with their middle on the place, let every touch through to the map, and are not read out. */
  children: ReactNode;
}

export interface MapNumbersProps {
  numbers: (Place & { id: string; text: string })[];
  /** Zooms at which they show first, and at which they have grown to their full size. */
  visibleFrom: number;
  largeFrom: number;
}
