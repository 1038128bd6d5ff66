import { useContext, useEffect } from 'react';
import { MapContext, MapContextProvider } from '../contexts/MapContext';
import { Map, type MapProps } from './Map';

function FollowingMap(props: MapProps) {
  const { camera } = useContext(MapContext);
  const { defaultSettings } = props;
  useEffect(() => {
    if (defaultSettings) camera?.current?.setCamera({ ...defaultSettings, animationDuration: 0 });
  }, [camera, defaultSettings]);
  return (
    <Map {...props} scrollEnabled={false} zoomEnabled={false} pitchEnabled={false} rotateEnabled={false} />
  );
}

/** A picture of the map around a place. It can't be moved by hand, but goes along when the place moves. */
export const StillMap = (props: MapProps) => (
  <MapContextProvider>
    <FollowingMap {...props} />
  </MapContextProvider>
);
