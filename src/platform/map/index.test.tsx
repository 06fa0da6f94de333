/*
 * Renders the native `VectorMap` with mocked MapLibre views and plays the part of the library: it
 * calls the props that the views received and checks what reaches the callbacks. The handle goes
 * the other way, from `MapHandle` to the mocked camera, whose calls are recorded. The steps share
 * one rendered map and its mocks, so their order matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { takeRecordedCalls } from '../../../scripts/jest/recordedCalls';
import { MapAnchor, type MapHandle, VectorMap } from '.';

/**
 * Jest lets the hoisted mock factory use this outer variable because its name starts with `mock`.
 * The bounds are west, south, east and north, so `viewOf` gives the centre (52 + 53) / 2 = 52.5
 * and (5 + 6) / 2 = 5.5, as in `region`.
 */
const mockState = { bounds: [5, 52, 6, 53], zoom: 15 };
const region = { latitude: 52.5, longitude: 5.5, latitudeDelta: 1, longitudeDelta: 1 };

/**
 * Mocks the native views. Each mock keeps its props and records which of its functions are called.
 */
jest.mock('@maplibre/maplibre-react-native', () => {
  const { createElement, useImperativeHandle } = require('react');
  const { recordCalls } = require('../../../scripts/jest/recordedCalls');
  const half = (name: string, answers = {}) =>
    function Half({ ref, ...props }: { ref?: never }) {
      useImperativeHandle(ref, () => recordCalls(answers));
      return createElement('View', { ...props, testID: name });
    };
  const getViewState = async () => mockState;
  return {
    Map: half('engine', { getViewState, unproject: async () => [5.6, 52.1] }),
    Camera: half('camera'),
    Marker: half('marker'),
    ViewAnnotation: half('pin'),
  };
});

/**
 * The map’s outer box is `aria-hidden`, so the query finds the views only with
 * `includeHiddenElements`.
 */
const half = (name: string) => screen.getByTestId(name, { includeHiddenElements: true });
const place = { latitude: 52.1, longitude: 5.6 };
const lngLat = [5.6, 52.1];

test('passes coordinates to the native map, and reports when the map is ready, is moved or is tapped', async () => {
  const ref = createRef<MapHandle>();
  const hear = { onReady: jest.fn(), onMove: jest.fn(), onTap: jest.fn(), onFailed: jest.fn() };
  const onDragEnd = jest.fn();
  await render(
    <VectorMap ref={ref} styleUrl="day.json" start={{ ...place, zoom: 14 }} minZoom={12} {...hear}>
      <MapAnchor {...place}>{null}</MapAnchor>
      <MapAnchor {...place} onDragEnd={onDragEnd}>
        {null}
      </MapAnchor>
    </VectorMap>,
  );
  expect(half('engine').props).toMatchObject({ mapStyle: 'day.json', touchRotate: true });
  expect(half('camera').props).toMatchObject({
    minZoom: 12,
    initialViewState: { center: lngLat, zoom: 14 },
  });
  for (const anchor of ['marker', 'pin']) expect(half(anchor).props.lngLat).toEqual(lngLat);

  const { onDidFinishLoadingStyle, onDidFinishRenderingMapFully, onRegionIsChanging } =
    half('engine').props;
  // The fake clock has to be in place before the style loads, because that call starts the timer.
  jest.useFakeTimers();
  onDidFinishLoadingStyle();
  // `onReady` is called after `LONGEST_WAIT` milliseconds, even if parts of the map are missing. It
  // isn’t called again when they have loaded.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(hear.onReady).toHaveBeenCalledTimes(1);
  await act(async () => onDidFinishRenderingMapFully());
  expect(hear.onReady.mock.calls).toEqual([[{ region, zoom: 15 }]]);
  onRegionIsChanging({ nativeEvent: mockState });
  expect(hear.onMove.mock.calls).toEqual([[{ region, zoom: 15 }]]);
  half('pin').props.onDragEnd({ nativeEvent: { lngLat } });
  expect(onDragEnd.mock.calls).toEqual([[place]]);

  /**
   * Simulates a touch with the given number of fingers. It starts at x = 50 and ends at x = `to`.
   */
  const touch = async (to: number, fingers: number) => {
    const at = (locationX: number) => ({
      nativeEvent: { locationX, locationY: 50, touches: Array(fingers) },
    });
    await fireEvent(half('vector-map'), 'touchStart', at(50));
    await fireEvent(half('vector-map'), 'touchEnd', at(to));
  };
  // The first touch moves by 100, which is too far for a tap at a pixel ratio of up to 10. The
  // second doesn’t move, but has two fingers.
  await touch(150, 1);
  await touch(50, 2);
  expect(hear.onTap).not.toHaveBeenCalled();
  await touch(51, 1);
  expect(hear.onTap.mock.calls).toEqual([[place]]);

  takeRecordedCalls();
  ref.current?.flyTo(place, 300);
  ref.current?.fit({ west: 5, south: 52, east: 6, north: 53 }, 20, 0);
  const padding = { top: 20, right: 20, bottom: 20, left: 20 };
  // For 0 milliseconds `fit` also passes `easing: undefined`, which `toEqual` ignores.
  expect(takeRecordedCalls()).toEqual([
    ['flyTo', { center: lngLat, duration: 300 }],
    ['fitBounds', mockState.bounds, { padding, duration: 0 }],
  ]);
});
