import polyline from '@mapbox/polyline';
import { memo, useMemo } from 'react';
import { colorParser } from '@/components/theme';
import { LineLayer, ShapeSource } from '@/platform/map';

const line = { lineCap: 'round', lineJoin: 'round', lineBlur: 1, lineRoundLimit: 1 } as const;

const styles = {
  route: { ...line, lineColor: colorParser('$colors-baseBlue'), lineWidth: 4 },
  outline: { ...line, lineColor: colorParser('$colors-baseBrown'), lineWidth: 5 },
};

/** The road of a trip, from its encoded polyline. Each drawing would write out all its points for the native map. */
export const Route = memo(function Route({ route }: { route?: string | null }) {
  const shape = useMemo(() => (route ? polyline.toGeoJSON(route) : undefined), [route]);
  if (!shape) return null;
  return (
    <ShapeSource id="routeShape" shape={shape}>
      <LineLayer id="routeFill" belowLayerID="road-shields-black" style={styles.route} />
      <LineLayer id="routeFillOutline" belowLayerID="routeFill" style={styles.outline} />
    </ShapeSource>
  );
});
