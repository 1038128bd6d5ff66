/*
 * Joins the trip's carousel to its cards. `useTripCarousel` supplies the results and the
 * selection, the renderer picks a card by the `type` of a result, and a swipe goes to the store
 * through `useSelectTripResult`, from where the new selection comes back as a prop. The renderer
 * is handed down by context.
 */
import { useCallback } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { CarouselCardContext, type CarouselCardRenderer, ResultsCarousel } from '@/map/carousel';
import type { ListedPlace } from '@/map/search/listedPlace';
import { useCarouselCardRenderer } from '@/screens/campground/card/useCarouselCardRenderer';
import type { FuelStation } from '@/store/models/resources';
import type { TripStop } from '../types';
import { FuelStationCarouselCard } from './FuelStationCarouselCard';
import type { TripResult } from './tripResults';
import { useSelectTripResult, useTripCarousel } from './useTripCarousel';
import { WaypointCarouselCard } from './WaypointCarouselCard';

interface Props {
  searchResults: ListedPlace[];
  /** Heights of the sheet below the cards, closed and open. */
  snapPoints: number[];
  viewportHeight: number;
  bottomOffset: number;
  bottomSheetAnimation: SharedValue<number>;
}

/**
 * The casts rely on `toTripResult`, which stores the whole record beside the fields of the listed
 * place. Results of other types carry no such record and go to the campground renderer unchanged.
 */
function useCardRenderer(): CarouselCardRenderer {
  const renderCampground = useCarouselCardRenderer();
  return useCallback(
    (result) => {
      if (result.type === 'waypoints')
        return <WaypointCarouselCard result={(result as TripResult<TripStop>).record} />;
      if (result.type === 'fuelStations')
        return <FuelStationCarouselCard result={(result as TripResult<FuelStation>).record} />;
      return renderCampground(result);
    },
    [renderCampground],
  );
}

/** The card of what is selected on the trip's map. */
export function MapResultsCarousel({
  searchResults,
  snapPoints: [closed, open],
  viewportHeight,
  bottomOffset,
  bottomSheetAnimation,
}: Props) {
  // The order of `snapPoints` matters here: the closed height is where the parallel animation
  // starts, and the open height becomes the top offset.
  const { results, selection } = useTripCarousel(searchResults);
  return (
    <CarouselCardContext value={useCardRenderer()}>
      <ResultsCarousel
        results={results}
        selectedResult={selection}
        onIndexChanged={useSelectTripResult()}
        topOffset={open}
        parallelAnimStartY={closed}
        parallelAnim={bottomSheetAnimation}
        viewportHeight={viewportHeight}
        bottomOffset={bottomOffset}
      />
    </CarouselCardContext>
  );
}
