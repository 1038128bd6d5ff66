/*
 * Lets the user place a new campground under a pin by dragging the map, picking an address or
 * jumping to the device's position. `usePinMap` moves and reads the map, while `landmark`
 * remembers what the pin was last sent to and feeds the search field. Picking and recentring both
 * end in `flyTo`; a drag goes through `keepAfterMove`, which may drop the landmark. Done reads the
 * point afresh, stores it for the flow and returns to the form, naming the landmark only if the
 * pin is within a mile of it.
 */
import { useRef, useState } from 'react';
import { ScaledStyleSheet, scaleParser, standardsParser, useComponentDimensions, View } from '@/components';
import { BottomAction } from '@/components/form/BottomAction';
import { getCameraAnimationDuration } from '@/map/geo/camera';
import { defaultCoordinator } from '@/map/geolocation/constants';
import { addRecentSearch } from '@/map/search/searchConfigSlice';
import type { AutocompleteResult } from '@/map/search/types';
import { useModalHeader } from '@/navigation/headers/useModalHeader';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { returnToOpenRoute } from '@/navigation/returnToOpenRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { isAddressAutocomplete } from '@/utils/guards';
import { DropPinSearch } from './DropPinSearch';
import { getAddressPosition, isNearLandmark, keepAfterMove, type Landmark } from './landmark';
import { PinMap } from './PinMap';
import { isTooFarOut } from './pinPosition';
import { storePinnedPoint } from './storePinnedPoint';
import { usePinMap } from './usePinMap';
import { ZoomNote } from './ZoomNote';

const CLOSE_ZOOM = 16;

const zoomInFurther = {
  title: 'Zoom In Further',
  description: 'A more precise location is required. Zoom in on the map.',
  rightButtonConfig: { label: 'Got It', fontColor: '$colors-interactionPrimary' },
} as const;

/** The note takes the place at the bottom. */
const belowSearch = { top: scaleParser('64@vs'), left: standardsParser('medium') };

/** Places a new campground: by moving the map, by its address, or where the device is. */
export function DropPinScreen() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const { defaultSettings, isUserPosition, address } = useRouteParams<'DropPin'>();
  const centre = defaultSettings?.centerCoordinate;
  // Read from the route once, on mount. An address wins over `isUserPosition`, and that flag needs
  // a centre, since a landmark without a position couldn't be measured against.
  const [landmark, setLandmark] = useState<Landmark | undefined>(() => {
    if (address) return { position: getAddressPosition(address), address };
    return isUserPosition && centre ? { position: centre } : undefined;
  });
  const pin = usePinMap({
    opening: centre && { centerCoordinate: centre, zoomLevel: defaultSettings.zoomLevel },
    // Runs again and again during a drag, so it works on the current landmark rather than the one
    // from the last render. Half a mile keeps an address; any drag drops the device's position.
    onMovedByHand: (at) => setLandmark((current) => keepAfterMove(current, at)),
  });
  const [{ height: barHeight }, onBarLayout] = useComponentDimensions();
  // A ref, so that a second press or a late region event sees the change without waiting for a
  // render.
  const isDone = useRef(false);
  useModalHeader({ title: 'Add Location', rightClose: true });

  const flyTo = async (target: Landmark) => {
    // Set before the flight, so the search field names the target at once. The flight doesn't
    // clear it, because `onMovedByHand` reports only the user's own moves.
    setLandmark(target);
    const from = (await pin.readPin())?.position ?? defaultCoordinator;
    const animationDuration = getCameraAnimationDuration(from, target.position);
    pin.goTo(target.position, { zoomLevel: CLOSE_ZOOM, animationDuration });
  };

  const pickAddress = (pick: AutocompleteResult) => {
    if (!isAddressAutocomplete(pick)) return;
    dispatch(addRecentSearch(pick));
    flyTo({ position: getAddressPosition(pick), address: pick });
  };

  const goToUser = async () => {
    const position = await pin.locate();
    // Nothing comes back after a refusal, a failed request or a move made meanwhile, and the map
    // then stays put.
    if (position) flyTo({ position });
  };

  const finish = async () => {
    const point = await pin.readPin();
    // Checked after the await: two quick presses can both be waiting for `readPin`, and the later
    // one must not store and return again.
    if (isDone.current) return;
    // An unread point has no zoom, which doesn't count as too far out, so that case falls through
    // to `goBack` below.
    if (isTooFarOut(point?.zoomLevel)) return void dispatch(showPrompt(zoomInFurther));
    if (!point) return navigation.goBack();
    isDone.current = true;
    dispatch(storePinnedPoint(point));
    // Pressing Done in mid-flight, say 30 miles short of the address, hands back the point without
    // the address.
    const reached = landmark && isNearLandmark(point.position, landmark) ? landmark : undefined;
    returnToOpenRoute('CampgroundNameAndLocation', {
      address: reached?.address,
      isUserPosition: Boolean(reached && !reached.address),
    });
  };

  return (
    <View.Column flex={1}>
      <PinMap
        {...pin.mapProps}
        // The map may still glide on while the screen closes.
        onRegionDidChange={(region) => isDone.current || pin.mapProps.onRegionDidChange(region)}
        id="drop-pin"
        bottomInset={barHeight}
        attributionPosition={belowSearch}
        controls={pin.isTooFar && <ZoomNote style={styles.note} />}
      />
      <DropPinSearch
        address={landmark?.address}
        isUserPosition={Boolean(landmark && !landmark.address)}
        onPick={pickAddress}
        onRecenter={goToUser}
      />
      <BottomAction text="Done" action={finish} screenID="add_campground_drop_pin" onLayout={onBarLayout} />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ note: { bottom: '@medium', minWidth: '87%' } });
