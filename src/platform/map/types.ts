import type { ReactNode, Ref } from 'react';

/** Time after which the map counts as ready although parts of it are missing, in milliseconds. */
export const LONGEST_WAIT = 10_000;

export interface Place {
  latitude: number;
  longitude: number;
}

/** Centre of a map section with its height and width, in degrees. */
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

/**
 * Visible section of the map. At zoom level 0 the map shows the whole world, and each further level
 * doubles its scale.
 */
export interface View {
  region: MapRegion;
  zoom: number;
}

export interface MapHandle {
  /**
   * Moves the map until `bounds` are visible, with a `margin` in points. The animation takes `ms`
   * milliseconds.
   */
  fit(bounds: Bounds, margin: number, ms: number): void;
  flyTo(place: Place, ms: number): void;
}

export interface VectorMapProps {
  ref?: Ref<MapHandle>;
  /** URL of the map’s style document. The markers stay when the URL changes. */
  styleUrl: string;
  start: Place & { zoom: number };
  minZoom?: number;
  /** Disables rotating and tilting the map. */
  isFlat?: boolean;
  /** Space above the compass, in points. The compass appears when the map is rotated. */
  compassTop?: number;
  /** Background colour of the compass in the web build. Phones use the library’s own compass. */
  compassColor?: string;
  /**
   * Called once: when the map is fully rendered, or after `LONGEST_WAIT` milliseconds if parts of
   * it are still missing.
   */
  onReady: (view: View) => void;
  /** Called in each frame while the map moves. */
  onMove: (view: View) => void;
  onTap: (place: Place) => void;
  /** Called when the style can’t be loaded. The map then stays empty. */
  onFailed: () => void;
  children?: ReactNode;
}

export interface MapAnchorProps extends Place {
  /** Markers with a higher `level` cover those with a lower one. */
  level?: number;
  /**
   * Makes the marker draggable. The function is called with the coordinates where the guest drops
   * it.
   */
  onDragEnd?: ((place: Place) => void) | undefined;
  /**
   * Content of the marker, centred on its coordinates. Taps go through it to the map, and screen
   * readers ignore it.
   */
  children: ReactNode;
}

export interface MapNumbersProps {
  numbers: (Place & { id: string; text: string })[];
  /**
   * The accommodation numbers appear at the zoom level `visibleFrom`, and reach their full size at
   * `largeFrom`.
   */
  visibleFrom: number;
  largeFrom: number;
}
