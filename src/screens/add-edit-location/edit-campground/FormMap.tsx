import type { FeatureCollection, Point } from 'geojson';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { FormInput } from '@/components/form';
import { useForm, useFormActions, useFormValue } from '@/components/form/useForm';
import type { RegionFeature } from '@/map/geo/camera';
import { CampgroundShapeSource, Map as MapView } from '@/map/view';
import { isAndroid } from '@/utils/platform';
import { useRegionConversion } from './useRegionConversion';

const keyboardType = isAndroid ? 'numeric' : 'numbers-and-punctuation';

/** Whether two coordinates differ in what the form keeps of them. */
export const checkPrecision = (a: number, b: number) => Math.abs(a - b) >= 0.000001;

/** A number to reckon with, whatever was typed. */
const toNumber = (value: unknown) => Number(value) || 0;

const getPin = (longitude: number, latitude: number): FeatureCollection<Point> => ({
  type: 'FeatureCollection',
  features: [
    {
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
      properties: { id: 'editCampground', type: 'campgroundSearchResults' },
    },
  ],
});

/** Fills in the state of the point, unless the user has chosen one since the point was last moved. */
function useRegionOfPoint(longitude: unknown, latitude: unknown) {
  const { getValues, setValue } = useForm<string>('region');
  const { getRegionFromLatLng } = useRegionConversion();
  useEffect(() => {
    const known = getValues()?.region;
    getRegionFromLatLng(longitude, latitude).then((code) => {
      if (code && getValues()?.region === known) setValue(code);
    });
  }, [longitude, latitude, getRegionFromLatLng, getValues, setValue]);
}

/** Where the campground is: on a map, and as two numbers. */
export function FormMap() {
  const { value: longitude, getValues } = useForm('longitude');
  const latitude = useFormValue('latitude');
  const { setValues } = useFormActions();
  const [isEditing, setIsEditing] = useState(false);
  useRegionOfPoint(longitude, latitude);

  const [x, y] = [toNumber(longitude), toNumber(latitude)];
  const pin = useMemo(() => getPin(x, y), [x, y]);
  const [start] = useState(() => ({ centerCoordinate: [x, y] as [number, number], zoomLevel: 9 }));

  const centre = useRef<number[]>(start.centerCoordinate);
  const wasUnlocked = useRef(false);
  const followMap = ({ geometry: { coordinates } }: RegionFeature) => {
    // A map that only changes its size reports the same centre again: that must not undo what was typed.
    if (!coordinates.some((coordinate, axis) => checkPrecision(coordinate, centre.current[axis]))) return;
    centre.current = coordinates;
    // Where a map stands that was never unlocked is nobody's choice.
    if (!wasUnlocked.current) return;
    const [lon, lat] = coordinates;
    const values = getValues();
    setValues?.({
      ...(checkPrecision(lon, toNumber(values?.longitude)) && { longitude: lon.toFixed(6) }),
      ...(checkPrecision(lat, toNumber(values?.latitude)) && { latitude: lat.toFixed(6) }),
    });
  };
  const toggle = () => {
    wasUnlocked.current = true;
    setIsEditing(!isEditing);
  };
  return (
    <View>
      <View.Column marginBottom="mediumLarge" style={styles.box}>
        <MapView
          id="form"
          showCenteringGrid
          defaultSettings={start}
          // The cover keeps touches away, not the arrow keys.
          scrollEnabled={isEditing}
          requestDisallowInterceptTouchEvent={isEditing}
          // Not only when it has come to rest: who presses "Save" at once means the point in sight.
          onRegionIsChanging={isEditing ? followMap : undefined}
          onRegionDidChange={followMap}
        >
          <CampgroundShapeSource geoJson={pin} />
        </MapView>
        {!isEditing && <View style={styles.cover} />}
        <Button.Outline
          id="campground-map-status-toggle"
          eventID="campground-map-status-toggle"
          onPress={toggle}
          style={styles.toggle}
        >
          <Text.CtaButton fontColor="$colors-interactionPrimary">
            {isEditing ? 'Done Editing' : 'Edit Map'}
          </Text.CtaButton>
        </Button.Outline>
      </View.Column>
      <View.Row justifyContent="space-between">
        {['Latitude', 'Longitude'].map((label) => (
          <View key={label} style={styles.half}>
            <FormInput
              id={label.toLowerCase()}
              label={label}
              placeholder={label}
              keyboardType={keyboardType}
            />
          </View>
        ))}
      </View.Row>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  box: { height: '300@vs' },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: '$colors-disableOverlay',
  },
  toggle: { position: 'absolute', top: '12@vs', right: '12@vs', backgroundColor: '$colors-baseWhite' },
  half: { width: '49%' },
});
