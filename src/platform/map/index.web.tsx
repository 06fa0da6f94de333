/*
 * Draws the map in a browser with MapLibre GL, which is imported only when a map mounts.
 * `VectorMap` creates the engine in an effect, keeps it in state and shares it through the context
 * `Drawn`; its children mount after that. `MapAnchor` and `MapNumbers` add themselves to the
 * engine in effects and take themselves off in the clean-up. `start`, `minZoom` and `isFlat` count
 * only at creation, whereas a new `styleUrl` is applied to the existing map.
 */
import type { Map as Engine, GeoJSONSource, LngLat, Marker } from 'maplibre-gl';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { sandboxUrl } from '../build';
import { NUMBERS, numbersData, numbersLayer } from './numbers';
import {
  LONGEST_WAIT,
  type MapAnchorProps,
  type MapNumbersProps,
  type VectorMapProps,
  type View,
} from './types';

export type { Bounds, MapHandle, MapRegion, Place, View } from './types';

/**
 * URL of the map library’s web worker. It has to be set, because the library can’t find the file
 * from inside a bundle.
 */
const WORKER = sandboxUrl('/map/worker.mjs');

/** Styles that the map needs. They replace the map library’s own style sheet, which has 70 KB. */
const css = `
.maplibregl-map { position: relative; overflow: hidden; font: inherit; }
.maplibregl-canvas-container, .maplibregl-canvas, .maplibregl-marker { position: absolute; top: 0; left: 0; }
.maplibregl-canvas { touch-action: none; outline: none; }
.maplibregl-marker { will-change: transform; }
.maplibregl-control-container { display: none; }`;

/**
 * Null until the engine exists. It carries the `Marker` class too, because the library is imported
 * above for its types only and loaded later.
 */
const Drawn = createContext<{ map: Engine; Pin: typeof Marker } | null>(null);

function viewOf(map: Engine): View {
  const bounds = map.getBounds();
  const center = bounds.getCenter();
  return {
    region: {
      latitude: center.lat,
      longitude: center.lng,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    },
    zoom: map.getZoom(),
  };
}

/**
 * Lists each attribution once. Sources without one give false, which the filter drops: two sources
 * with the credit A and one without give "A".
 */
const credits = (map: Engine) =>
  [
    ...new Set(
      Object.values(map.getStyle().sources).map(
        source => 'attribution' in source && source.attribution,
      ),
    ),
  ]
    .filter(Boolean)
    .join(' ');

export function VectorMap({
  ref,
  styleUrl,
  start,
  minZoom = 0,
  isFlat = false,
  compassTop = 0,
  compassColor = '#fff',
  onReady,
  onMove,
  onTap,
  onFailed,
  children,
}: VectorMapProps) {
  const box = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState<{ map: Engine; Pin: typeof Marker } | null>(null);
  const [bearing, setBearing] = useState(0);
  const [credit, setCredit] = useState('');
  const map = drawn?.map;

  // Effect events call the callbacks of the latest render, though the engine’s handlers are
  // attached just once.
  const ready = useEffectEvent(onReady);
  const moved = useEffectEvent(onMove);
  const tapped = useEffectEvent(onTap);
  const failed = useEffectEvent(onFailed);

  const shown = useRef(styleUrl);
  const create = useEffectEvent(async (container: HTMLDivElement, signal: AbortSignal) => {
    const library = await import('maplibre-gl');
    // The screen may close during the import. Without this check a map would be created that
    // nothing removes, since the abort event has already passed.
    if (signal.aborted) return;
    library.setWorkerUrl(WORKER);
    const created = new library.Map({
      container,
      style: styleUrl,
      center: [start.longitude, start.latitude],
      zoom: start.zoom,
      minZoom,
      attributionControl: false,
      // Distance that the pointer may move during a click, in pixels.
      clickTolerance: 10,
      dragRotate: !isFlat,
      pitchWithRotate: !isFlat,
      touchPitch: !isFlat,
    });
    // The options above cover the mouse and tilting. Turning with two fingers has to be disabled
    // separately, and pinching still zooms.
    if (isFlat) created.touchZoomRotate.disableRotation();
    let wait: ReturnType<typeof setTimeout>;
    signal.addEventListener('abort', () => {
      clearTimeout(wait);
      created.remove();
    });
    let isReady = false;
    const begin = () => {
      if (!isReady) ready(viewOf(created));
      isReady = true;
    };
    created.on('load', begin);
    created.once('style.load', () => {
      wait = setTimeout(begin, LONGEST_WAIT);
    });
    created.on('style.load', () => setCredit(credits(created)));
    created.on('move', () => moved(viewOf(created)));
    created.on('rotate', () => setBearing(created.getBearing()));
    created.on('click', ({ lngLat }) => tapped({ latitude: lngLat.lat, longitude: lngLat.lng }));
    // Until the first style has loaded, any error counts as a failed style. `shown.current` is
    // read when the error occurs, so the comparison also holds after a change of style.
    created.on('error', ({ error }) => {
      // Calls `failed` only if the style can’t be loaded. A missing tile just leaves a gap in the
      // map.
      const isStyle = !created.getStyle() || ('url' in error && error.url === shown.current);
      if (isStyle) failed();
    });
    setDrawn({ map: created, Pin: library.Marker });
  });
  useEffect(() => {
    const life = new AbortController();
    if (box.current) create(box.current, life.signal).catch(() => failed());
    return () => life.abort();
  }, []);

  useEffect(() => {
    // The engine starts with the URL that was current at mounting. If `styleUrl` changes during
    // the import, this effect runs again once `map` is set and applies the new URL.
    if (!map || shown.current === styleUrl) return;
    shown.current = styleUrl;
    map.setStyle(styleUrl);
  }, [map, styleUrl]);

  useImperativeHandle(
    ref,
    () => ({
      fit: ({ west, south, east, north }, margin, ms) =>
        map?.fitBounds([west, south, east, north], { padding: margin, duration: ms, linear: true }),
      flyTo: ({ latitude, longitude }, ms) =>
        map?.flyTo({ center: [longitude, latitude], duration: ms }),
    }),
    [map],
  );

  // The engine fills the `div` itself, so React renders the children beside it. The compass
  // appears beyond half a degree of rotation, and its needle turns against the map: at a bearing
  // of 90, east is up and the needle points left, to the north.
  return (
    <>
      <style href="map" precedence="low">
        {css}
      </style>
      {/* `isolation` keeps markers with a high z-index below the elements that cover the map. */}
      <div
        ref={box}
        data-testid="vector-map"
        style={{ position: 'absolute', inset: 0, isolation: 'isolate' }}
      />
      <Drawn value={drawn}>{drawn && children}</Drawn>
      <small
        style={{ position: 'absolute', left: 6, bottom: 2, font: '10px Arial', color: '#7B8A8F' }}
      >
        {credit}
      </small>
      {Math.abs(bearing) > 0.5 && (
        <button
          type="button"
          aria-label="N"
          onClick={() => map?.resetNorth()}
          style={{
            position: 'absolute',
            right: 12,
            top: compassTop,
            width: 36,
            height: 36,
            border: 0,
            borderRadius: 18,
            background: compassColor,
            cursor: 'pointer',
          }}
        >
          <svg viewBox="-10 -10 20 20" aria-hidden style={{ rotate: `${-bearing}deg` }}>
            <path d="M0-8 3 0H-3Z" fill="#F74923" />
            <path d="M0 8 3 0H-3Z" fill="#AEB5B9" />
          </svg>
        </button>
      )}
    </>
  );
}

export function MapAnchor({ latitude, longitude, level = 0, onDragEnd, children }: MapAnchorProps) {
  const drawn = useContext(Drawn);
  // The element outlives the markers: new coordinates make a new marker around the same element,
  // so the children keep their state.
  const [element] = useState(() => {
    const created = document.createElement('div');
    created.ariaHidden = 'true';
    return created;
  });

  // A boolean, so that a new function on each render doesn’t recreate the marker. `dropped` calls
  // the latest function anyway.
  const draggable = onDragEnd !== undefined;
  const dropped = useEffectEvent(({ lat, lng }: LngLat) =>
    onDragEnd?.({ latitude: lat, longitude: lng }),
  );
  useEffect(() => {
    if (!drawn) return;
    const pin = new drawn.Pin({ element, draggable })
      .setLngLat([longitude, latitude])
      .addTo(drawn.map);
    pin.on('dragend', () => dropped(pin.getLngLat()));
    return () => void pin.remove();
  }, [drawn, element, latitude, longitude, draggable]);

  useEffect(() => {
    Object.assign(element.style, { zIndex: level, pointerEvents: 'none' });
  }, [element, level]);

  return createPortal(children, element);
}

export function MapNumbers({ numbers, visibleFrom, largeFrom }: MapNumbersProps) {
  const map = useContext(Drawn)?.map;

  // `numbers` is compared by identity: a new array removes the layer and adds it again, even if
  // the contents are equal.
  useEffect(() => {
    if (!map) return;
    const draw = () => {
      const source = map.getSource<GeoJSONSource>(NUMBERS);
      if (source) return void source.setData(numbersData(numbers));
      map.addSource(NUMBERS, { type: 'geojson', data: numbersData(numbers) });
      map.addLayer(numbersLayer({ visibleFrom, largeFrom }));
    };
    // Adds the layer again after each change of the style, because a new style removes it.
    map.on('style.load', draw);
    // If the style has already loaded, its event has passed, so the layer is drawn at once.
    // Otherwise the listener draws it.
    if (map.style?._loaded) draw();
    return () => {
      map.off('style.load', draw);
      // Skips the clean-up if the whole map was removed before, which happens when the screen
      // closes.
      if (!map.style) return;
      // The layer goes first, because the library doesn’t remove a source that a layer still uses.
      if (map.getLayer(NUMBERS)) map.removeLayer(NUMBERS);
      if (map.getSource(NUMBERS)) map.removeSource(NUMBERS);
    };
  }, [map, numbers, visibleFrom, largeFrom]);

  return null;
}
