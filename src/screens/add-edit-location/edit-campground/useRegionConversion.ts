import { useCallback, useEffect, useRef } from 'react';
import { getRegionCode } from '@/map/geolocation/getRegionCode';
import { statesById } from '@/utils/usStates';

const TYPING_MS = 2500;

/** Texts of a form: half a number, a lone minus and 0 are no coordinates. */
const isCoordinate = (value: unknown) => Boolean(Number(value));

/** Which state a point lies in, and where a state is. */
export function useRegionConversion() {
  const lookup = useRef<AbortController>(undefined);
  useEffect(() => () => lookup.current?.abort(), []);

  /** Asks once the coordinates have come to rest. Only the last call gets an answer. */
  const getRegionFromLatLng = useCallback(async (longitude: unknown, latitude: unknown) => {
    lookup.current?.abort();
    const controller = new AbortController();
    const { signal } = controller;
    lookup.current = controller;
    await new Promise((resolve) => setTimeout(resolve, TYPING_MS));
    if (signal.aborted || !isCoordinate(longitude) || !isCoordinate(latitude)) return undefined;
    const code = await getRegionCode(Number(longitude), Number(latitude), signal);
    return signal.aborted ? undefined : code;
  }, []);

  const getLatLngFromRegion = useCallback(
    (stateCode: string) => statesById[stateCode]?.geometry.coordinates ?? [],
    [],
  );
  return { getRegionFromLatLng, getLatLngFromRegion };
}
