/*
 * Draws the map on phones with MapLibre’s native views and turns their events into the callbacks
 * of `VectorMapProps`. A loaded style starts a timer, and whichever comes first, the timer or a
 * full rendering, leads to `onReady` with the view at that moment. Taps are recognised from raw
 * touches on the outer box. MapLibre takes longitude before latitude, so coordinates are swapped
 * on the way in and out.
 */
import {
  Camera,
  type CameraRef,
  Map as Engine,
  GeoJSONSource,
  Layer,
  type MapRef,
  Marker,
  ViewAnnotation,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View as Box, type GestureResponderEvent, PixelRatio, StyleSheet } from 'react-native';
import { NUMBERS, numbersData, numbersLayer } from './numbers';
import {
  LONGEST_WAIT,
  type MapAnchorProps,
  type MapNumbersProps,
  type VectorMapProps,
  type View,
} from './types';

export type { Bounds, MapHandle, MapRegion, Place, View } from './types';

/** Distance that a finger may move during a tap, in pixels. A longer movement scrolls the map. */
const TAP = 10 * PixelRatio.get();

/**
 * Bounds of 5, 52, 6 and 53 give the centre 52.5, 5.5 and a height and width of 1 degree.
 */
function viewOf({ bounds: [west, south, east, north], zoom }: ViewState): View {
  return {
    region: {
      latitude: (south + north) / 2,
      longitude: (west + east) / 2,
      latitudeDelta: north - south,
      longitudeDelta: east - west,
    },
    zoom,
  };
}

export function VectorMap({
  ref,
  styleUrl,
  start,
  minZoom = 0,
  isFlat = false,
  compassTop = 0,
  onReady,
  onMove,
  onTap,
  onFailed,
  children,
}: VectorMapProps) {
  const map = useRef<MapRef>(null);
  const camera = useRef<CameraRef>(null);
  const touch = useRef<{ x: number; y: number } | null>(null);
  const isReady = useRef(false);

  // The handle reads `camera` at the time of each call, so it needs no dependencies. A call before
  // the camera is mounted does nothing.
  useImperativeHandle(
    ref,
    () => ({
      fit({ west, south, east, north }, margin, ms) {
        const padding = { top: margin, right: margin, bottom: margin, left: margin };
        const easing = ms > 0 ? ('ease' as const) : undefined;
        camera.current?.fitBounds([west, south, east, north], { padding, duration: ms, easing });
      },
      flyTo: ({ latitude, longitude }, ms) =>
        camera.current?.flyTo({ center: [longitude, latitude], duration: ms }),
    }),
    [],
  );

  /**
   * Reports that the map is ready. The library calls this function after every change of the map,
   * but only the first call counts.
   */
  async function drawn() {
    if (isReady.current) return;
    // Set before the wait for the view, so that a second call in the meantime returns above. If
    // the view can’t be read, `onFailed` is called instead, and `onReady` doesn’t follow later.
    isReady.current = true;
    const state = await map.current?.getViewState().catch(() => null);
    if (state) onReady(viewOf(state));
    else onFailed();
  }

  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(wait.current), []);
  const styled = () => {
    // Only the first loaded style starts the timer. It isn’t stopped when rendering finishes
    // earlier, since `drawn` then returns at once.
    wait.current ??= setTimeout(drawn, LONGEST_WAIT);
  };

  const touched = ({
    nativeEvent: { touches, locationX: x, locationY: y },
  }: GestureResponderEvent) => {
    // A second finger starts a pinch, so the touch is no tap.
    touch.current = touches.length > 1 ? null : { x, y };
  };
  async function released({ nativeEvent: { locationX: x, locationY: y } }: GestureResponderEvent) {
    const from = touch.current;
    touch.current = null;
    // At a pixel ratio of 3, `TAP` is 30: a finger that moved by 29 still taps, and one that moved
    // by 30 doesn’t. `from` is null after a touch with two fingers.
    if (!from || Math.abs(x - from.x) >= TAP || Math.abs(y - from.y) >= TAP) return;
    const place = await map.current?.unproject([x, y]).catch(() => null);
    if (place) onTap({ longitude: place[0], latitude: place[1] });
  }

  return (
    <Box
      style={StyleSheet.absoluteFill}
      onTouchStart={touched}
      onTouchEnd={released}
      aria-hidden
      testID="vector-map"
    >
      <Engine
        ref={map}
        style={StyleSheet.absoluteFill}
        mapStyle={styleUrl}
        touchRotate={!isFlat}
        touchPitch={!isFlat}
        logo={false}
        // Shows the source of the map data, because the data’s licence requires it.
        attribution
        attributionPosition={{ bottom: 6, left: 6 }}
        compass={!isFlat}
        compassPosition={{ top: compassTop, right: 12 }}
        onDidFinishLoadingStyle={styled}
        onDidFinishRenderingMapFully={drawn}
        onDidFailLoadingMap={onFailed}
        onRegionIsChanging={({ nativeEvent }) => onMove(viewOf(nativeEvent))}
        onRegionDidChange={({ nativeEvent }) => onMove(viewOf(nativeEvent))}
      >
        <Camera
          ref={camera}
          minZoom={minZoom}
          initialViewState={{ center: [start.longitude, start.latitude], zoom: start.zoom }}
        />
        {children}
      </Engine>
    </Box>
  );
}

/**
 * Without `onDragEnd` the anchor is a `Marker` that lets touches through. With it, the anchor is a
 * draggable `ViewAnnotation`, which doesn’t use `level`. Adding or removing the function swaps the
 * component, so React mounts the children anew.
 */
export function MapAnchor({ latitude, longitude, level = 0, onDragEnd, children }: MapAnchorProps) {
  const lngLat: [number, number] = [longitude, latitude];
  if (!onDragEnd) {
    return (
      <Marker lngLat={lngLat} style={{ zIndex: level, elevation: level, pointerEvents: 'none' }}>
        <Box style={{ pointerEvents: 'none' }}>{children}</Box>
      </Marker>
    );
  }
  return (
    <ViewAnnotation
      draggable
      lngLat={lngLat}
      onDragEnd={({ nativeEvent }) => {
        const [lng, lat] = nativeEvent.lngLat;
        onDragEnd({ latitude: lat, longitude: lng });
      }}
    >
      <Box>{children}</Box>
    </ViewAnnotation>
  );
}

/**
 * The layer from `numbersLayer` refers to its source by ID, so the source has to be called
 * `NUMBERS` too.
 */
export const MapNumbers = ({ numbers, ...sizes }: MapNumbersProps) => (
  <GeoJSONSource id={NUMBERS} data={numbersData(numbers)}>
    <Layer {...numbersLayer(sizes)} />
  </GeoJSONSource>
);
