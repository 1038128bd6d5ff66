// A page with nothing but the search map and as many pins as its address asks for: "?pins=20000".
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import type { FeatureCollection, Point } from 'geojson';
import { useContext, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { MapContext, MapContextProvider } from '@/map/contexts/MapContext';
import { CampgroundShapeSource, Map } from '@/map/view';
import { installFonts } from '@/platform/fonts';
import { slicesReducer } from '@/store/slicesReducer';

const store = configureStore({ reducer: slicesReducer });
const count = Number(new URLSearchParams(location.search).get('pins') ?? 0);
const types = ['public', 'private', 'rv_park', 'dispersed', 'overnight_parking'];

/** Spread evenly, without repeating rows. */
const pins: FeatureCollection<Point> = {
  type: 'FeatureCollection',
  features: Array.from({ length: count }, (_, index) => ({
    type: 'Feature',
    geometry: {
      type: 'Point',
      coordinates: [-122 + ((index * 0.618034) % 1) * 44, 31 + ((index * 0.754878) % 1) * 16],
    },
    properties: { id: index + 1, pinType: types[index % types.length], available: index % 9 > 0 },
  })),
};

function MapPage() {
  const references = useContext(MapContext);
  useEffect(() => {
    Object.assign(globalThis, { mapReferences: references, store });
  }, [references]);
  return (
    <Map id="bench" onDidFinishLoadingMap={() => Object.assign(globalThis, { mapIsLoaded: true })}>
      <CampgroundShapeSource cluster geoJson={pins} />
    </Map>
  );
}

const Page = () => (
  <SafeAreaProvider>
    <Provider store={store}>
      <MapContextProvider>
        <MapPage />
      </MapContextProvider>
    </Provider>
  </SafeAreaProvider>
);

installFonts();
registerRootComponent(Page);
