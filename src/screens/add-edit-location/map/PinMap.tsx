import type { ReactNode } from 'react';
import { useComponentDimensions, View } from '@/components';
import { CustomStopPin } from '@/map/controls/CustomStopPin';
import { Map, type MapProps } from '@/map/view';

interface Props extends MapProps {
  /** What the bar over the map's lower end takes from it. */
  bottomInset: number;
  /** Lies over the map. */
  controls?: ReactNode;
}

/** A map that moves under a pin, whose tip stands on the middle of what can be seen of the map. */
export function PinMap({ bottomInset, controls, ...mapProps }: Props) {
  const [{ height }, onLayout] = useComponentDimensions();
  return (
    <View.Column flex={1} style={{ marginBottom: bottomInset }} onLayout={onLayout}>
      <Map {...mapProps} />
      {height > 0 && <CustomStopPin screenHeight={height} />}
      {controls}
    </View.Column>
  );
}
