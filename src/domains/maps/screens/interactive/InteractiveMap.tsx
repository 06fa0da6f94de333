import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useMetrics, useSurvicate } from '@/analytics/metrics';
import { useMapState } from '@/core/mapState';
import type { RootRoutes } from '@/core/routes';
import { useKeyboardOffset } from '@/platform/keyboard';
import { type MapHandle, MapNumbers, type Place, VectorMap } from '@/platform/map';
import { TopShade } from '@/ui/effects/TopShade';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { PopupProvider } from '@/ui/popup/PopupProvider';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BottomSheetProvider } from '@/ui/sheet/BottomSheetProvider';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { MapFailed } from '../../components/MapFailed';
import { MapLoader } from '../../components/MapLoader';
import { MarkerBase } from '../../components/MarkerBase';
import { useChosenCategory } from '../../data/chosenCategory';
import { useMapDrawing } from '../../data/mapDrawing';
import { useMapStyleUrl } from '../../data/mapStyle';
import { useMapTools } from '../../data/mapTools';
import { useMapView } from '../../data/mapView';
import { useParkOnMap } from '../../data/parkOnMap';
import { useUserLocation } from '../../data/userLocation';
import { findPlaceToFit } from '../../rules/fit';
import { boundsOf, isCoordinateInRegion } from '../../rules/geometry';
import { type MapMarker, sizesOf } from '../../rules/marker';
import { applyFiltersToMarkers, isSearch } from '../../rules/search';
import { findTarget } from '../../rules/tap';
import { useParkMapTitle } from '../../sheets';
import { ActionStack } from './ActionStack';
import { CARDS_HEIGHT, CalloutCardsList } from './CalloutCardsList';
import { CategoryChips } from './CategoryChips';
import { MapSearch } from './MapSearch';
import { UserLocationIndicator } from './UserLocationIndicator';
import { WasteDots } from './WasteDots';

const START_ZOOM = 14;
/** Delay before the survey about the map can open, in milliseconds. */
const SURVEY_DELAY = 6500;

/**
 * Shows the interactive map. It has its own popups and bottom sheets, because on iOS those of the
 * app would open behind the map.
 */
export const InteractiveMapWrapper = ({
  route,
}: {
  route: RouteProp<RootRoutes, 'InteractiveMapLibre'>;
}) => (
  <PopupProvider>
    <BottomSheetProvider>
      <InteractiveMap parkCode={route.params.parkCode} />
    </BottomSheetProvider>
  </PopupProvider>
);

function InteractiveMap({ parkCode }: { parkCode: string }) {
  const { colors } = useTheme();
  const { insets, height } = useScreenSize();
  const navigation = useNavigation();
  const { logEvent } = useMetrics();
  const title = useParkMapTitle();
  const tools = useMapTools();
  const park = useParkOnMap({ parkCode, tools });
  const { markers, facilities, units, region, thresholds, categories, stay } = park;
  useVisit(park.bookingStatus, park.isLoading);

  const map = useRef<MapHandle>(null);
  const [category, chooseCategory] = useChosenCategory(categories);
  const [isSearching, setIsSearching] = useState(false);
  const [searchString, setSearchString] = useState('');
  const [selected, setSelected] = useState('');
  // Clears the selection when the category or the search text changes.
  const question = `${category} ${searchString}`;
  const [answered, setAnswered] = useState(question);
  if (answered !== question) {
    setAnswered(question);
    setSelected('');
  }
  const [isSatellite, setIsSatellite] = useState(false);
  const styleUrl = useMapStyleUrl(isSatellite);
  const drawing = useMapDrawing(styleUrl);
  const position = useUserLocation({ region });
  const [view, track] = useMapView({ region, zoom: START_ZOOM });

  const filtered = applyFiltersToMarkers({
    category,
    searchString,
    markers,
    facilities,
    categories,
    bookingUnitCode: stay?.unitCode,
  });
  const scaleFrom = thresholds.scaleMarkersBasedOnProximity;
  const sizes = useDerivedValue(() => sizesOf(filtered, view.get(), { scaleAbove: scaleFrom }));

  // Moves the map up by half of the keyboard's height, so that a search result in the map's centre
  // stays visible.
  const keyboard = useKeyboardOffset();
  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -keyboard.get() / 2 }] }));

  const isReady = drawing.isDrawn && !park.isLoading;
  function fitToResult() {
    const bounds = findPlaceToFit({ markers: filtered, units, searchString, scaleFrom });
    if (bounds) map.current?.fit(bounds, 80, 200);
  }
  const showAnswer = useEffectEvent(fitToResult);
  // Number of markers that match the category or the search. The map moves again when this number
  // changes, because markers can load later.
  const answer = filtered.filter(({ includedInCategory }) => includedInCategory).length;
  useEffect(() => {
    if (isReady && question) showAnswer();
  }, [isReady, question, answer]);

  /** Selects a marker. Selecting the current one again clears the selection. */
  function choose(marker: MapMarker | undefined) {
    if (!marker || marker.id === selected) return setSelected('');
    setSelected(marker.id);
    logEvent('MapMarkerTap', {
      park: parkCode,
      id: marker.id,
      categories_active: [category],
      ...(searchString.length > 2 && { search_string: searchString }),
      zoom: view.get().zoom,
    });
  }

  function openSearch() {
    setSelected('');
    map.current?.fit(boundsOf(region), 10, 200);
    setIsSearching(true);
  }

  function dropSearch() {
    setIsSearching(false);
    setSearchString('');
  }

  function closeSearch() {
    dropSearch();
    // Moves the map back to the markers of the selected category. If there was a search text, the
    // map moves automatically when the text is deleted.
    if (!searchString) fitToResult();
  }

  function turnStyle() {
    logEvent('MapSatelliteSwitch', {
      park: parkCode,
      map_type: isSatellite ? 'hybrid' : 'standard',
    });
    setIsSatellite(!isSatellite);
  }

  function tap(place: Place) {
    if (isSearching) Keyboard.dismiss();
    if (isSearching && !searchString) setIsSearching(false);
    const target = findTarget(filtered, place, view.get(), scaleFrom);
    if ('bounds' in target) return map.current?.fit(target.bounds, 0, 500);
    choose(target.marker);
  }

  function turnTo(marker: MapMarker) {
    setSelected(marker.id);
    logEvent('MapCardSwipe', { park: parkCode });
    const { region: seen } = view.get();
    // The cards cover the lower part of the map. If the marker is behind them or outside the
    // screen, the map moves.
    const covered = (seen.latitudeDelta * CARDS_HEIGHT) / height;
    const free = {
      ...seen,
      latitude: seen.latitude + covered / 2,
      latitudeDelta: seen.latitudeDelta - covered,
    };
    if (!isCoordinateInRegion(free, marker)) {
      const { latitude, longitude } = marker;
      map.current?.fit(boundsOf({ ...seen, latitude, longitude }), 0, 500);
    }
  }

  const loadAgain = () => {
    drawing.drawAgain();
    park.refetch();
  };
  const hasFailed = drawing.hasFailed || park.hasFailed;

  return (
    <View style={{ flex: 1, overflow: 'hidden', backgroundColor: colors.canvas }}>
      <Animated.View style={[StyleSheet.absoluteFill, lifted]}>
        <VectorMap
          key={drawing.key}
          ref={map}
          styleUrl={styleUrl}
          start={{ ...region, zoom: START_ZOOM }}
          compassTop={insets.top + 140}
          compassColor={colors.white}
          onReady={first => {
            track(first);
            drawing.onDrawn();
          }}
          onMove={track}
          onTap={tap}
          onFailed={drawing.onFailed}
        >
          <MapNumbers
            numbers={units}
            visibleFrom={thresholds.unitsVisibleSmall}
            largeFrom={thresholds.unitsVisibleLarge}
          />
          {filtered.map(marker => (
            <MarkerBase
              key={marker.id}
              marker={marker}
              sizes={sizes}
              isSelected={marker.id === selected}
              isDraggable={tools.isDraggable}
            >
              {marker.types && <WasteDots types={marker.types} />}
            </MarkerBase>
          ))}
          {position && <UserLocationIndicator position={position} />}
        </VectorMap>
      </Animated.View>
      <MapLoader isLoading={!isReady && !hasFailed} />
      <TopShade height={insets.top + 100} strength={0.55} />
      {!isSearching && <StickyHeader transparent title={title} showClose navigation={navigation} />}
      <CategoryChips
        categories={categories}
        chosen={category}
        choose={chooseCategory}
        view={view}
        isHidden={isSearching}
      />
      <MapSearch
        isOpen={isSearching}
        parkCode={parkCode}
        onOpen={openSearch}
        onClose={closeSearch}
        onSearch={typed => {
          // Removes the space that some keyboards add after a suggested word.
          const text = typed.trim();
          if (isSearch(text) || !text) setSearchString(text);
        }}
      />
      <ActionStack
        position={position}
        onSearch={openSearch}
        onLocate={place => map.current?.flyTo(place, 1000)}
        onTurnStyle={turnStyle}
        onOpenFeedback={dropSearch}
      />
      <CalloutCardsList
        parkCode={parkCode}
        facilities={facilities}
        markers={filtered}
        selected={selected}
        view={view}
        scaleFrom={scaleFrom}
        onChoose={choose}
        onChange={turnTo}
        onClose={() => setSelected('')}
      />
      {hasFailed && <MapFailed onAgain={loadAgain} />}
    </View>
  );
}

/**
 * Logs that the map was opened. On Android, the tabs aren't rendered while the map is open, because
 * both together are too slow. When the map closes, this hook lets them render again.
 */
function useVisit(bookingStatus: string, isLoading: boolean) {
  const { logEvent, logScreenView } = useMetrics();
  const { invokeEvent } = useSurvicate();
  const { setMapOpened } = useMapState();

  const come = useEffectEvent(() => {
    logEvent('ViewMapInteractive', { booking_status: bookingStatus });
    logScreenView('InteractiveMap');
  });
  const isTold = useRef(false);
  useEffect(() => {
    if (isLoading || isTold.current) return;
    isTold.current = true;
    come();
  }, [isLoading]);

  const leave = useEffectEvent(() => setMapOpened(false));
  useEffect(
    () => () => {
      leave();
      setTimeout(() => invokeEvent('interactive_map_screen_leave'), SURVEY_DELAY);
    },
    [invokeEvent],
  );
}
