import { useEffect, useRef } from 'react';
import { useForm, useFormActions } from '@/components/form/useForm';
import type { LngLat } from '@/map/geo/types';
import type { AutocompleteResult } from '@/map/search/types';
import { makeSelectMapState } from '@/map/view/mapSelectors';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch, useAppStore } from '@/store/react';
import { getAddressPosition } from '../../map/landmark';
import { PRECISE_ZOOM } from '../../map/pinPosition';
import { ADD_CAMPGROUND_MAP, storePinnedPoint } from '../../map/storePinnedPoint';
import { useDevicePosition } from '../../map/useDevicePosition';

const DEVICE_ZOOM = 9;

interface PointSource {
  address?: AutocompleteResult;
  userLocation?: boolean;
}

interface PointValues {
  latitude?: number;
  longitude?: number;
  addressObject?: AutocompleteResult | null;
  userLocation?: boolean;
}

const selectPinnedPoint = makeSelectMapState(ADD_CAMPGROUND_MAP);

/** The three ways to say where the new campground is. The last one used holds. */
export function useCampgroundPoint() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const navigation = useSafeNavigation();
  const { setValues } = useFormActions();
  const { getValues } = useForm('addressObject');
  const getDevicePosition = useDevicePosition();
  const requests = useRef(0);

  const writePoint = ([longitude, latitude]: LngLat, { address, userLocation = false }: PointSource) => {
    requests.current++;
    setValues?.({
      latitude,
      longitude,
      address: address?.address,
      addressObject: address ?? null,
      userLocation,
    });
  };

  const { isUserPosition, address: droppedAt } = useRouteParams<'CampgroundNameAndLocation'>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each dropped pin counts once
  useEffect(() => {
    // A closed map gives back nothing.
    if (isUserPosition === undefined) return;
    navigation.setParams({ isUserPosition: undefined, address: undefined });
    const { coordinates } = selectPinnedPoint(getState());
    if (coordinates) writePoint(coordinates, { address: droppedAt, userLocation: isUserPosition });
  }, [isUserPosition, droppedAt]);

  /** Nothing when the user did something else before the device answered. */
  const locate = async () => {
    const request = ++requests.current;
    const position = await getDevicePosition();
    return { position, isWanted: requests.current === request && navigation.isFocused() };
  };

  const takeCurrentLocation = async () => {
    const { position, isWanted } = await locate();
    if (!position || !isWanted) return;
    dispatch(storePinnedPoint({ position, zoomLevel: DEVICE_ZOOM }));
    writePoint(position, { userLocation: true });
  };

  const pickAddress = (address: AutocompleteResult) => {
    const position = getAddressPosition(address);
    if (!position.every(Number.isFinite)) return;
    dispatch(storePinnedPoint({ position, zoomLevel: PRECISE_ZOOM }));
    writePoint(position, { address });
  };

  const openDropPin = async () => {
    const { latitude, longitude, addressObject, userLocation } = (getValues() ?? {}) as PointValues;
    const open = (centerCoordinate: LngLat | undefined, isUserPosition: boolean) =>
      navigation.navigate('NativeStack', {
        screen: 'DropPin',
        params: {
          defaultSettings: { zoomLevel: PRECISE_ZOOM, centerCoordinate },
          isUserPosition,
          address: addressObject ?? undefined,
        },
      });
    if (latitude && longitude) return open([longitude, latitude], userLocation === true);
    const { position, isWanted } = await locate();
    if (isWanted) open(position, position !== undefined);
  };

  return { takeCurrentLocation, pickAddress, openDropPin };
}
