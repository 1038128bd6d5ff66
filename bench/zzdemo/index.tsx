import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { BottomSheetProvider } from '@/components';
import { MapContext, MapContextProvider } from '@/map/contexts/MapContext';
import { MapEventContextProvider } from '@/map/contexts/MapEventContext';
import { SearchMapProvider, useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { MapLayerButton, SearchAreaButton } from '@/map/controls';
import { useHandleOnRegionDidChange } from '@/map/search/useHandleOnRegionDidChange';
import { useOnCampgroundShapeSourceSelected } from '@/map/search/useOnCampgroundShapeSourceSelected';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { CampgroundShapeSource, CenteredLoadingDots, Map, OfflineOverlay, RecenterButton, Route } from '@/map/view';
import { loadFonts } from '@/platform/fonts';
import { ShapeSource, SymbolLayer, Images } from '@/platform/map';
import { slicesReducer } from '@/store/slicesReducer';
import polyline from '@mapbox/polyline';

const store = configureStore({ reducer: slicesReducer, middleware: (d) => d({ serializableCheck: false, immutableCheck: false }) });
store.dispatch({ type: 'UPDATE_NETWORK_STATUS', payload: { isInternetReachable: true } });
const images = { mine: require('../../assets/images/icon_pin_number.png') };
const route = polyline.encode([[39.7, -105], [39.2, -106.3], [38.5, -106], [38.8, -104.8]]);
const box = (x: number, y: number, s: number) => ({ bounds: [[x + s, y + s], [x, y]] as any });
const packs = [box(-107.4, 38.2, 0.6), box(-107.1, 38.5, 0.6), box(-105.2, 40.2, 0.5)];
const ring = (x: number, y: number, r: number) => Array.from({ length: 40 }, (_, i) => [x + r * 1.3 * Math.cos(i / 39 * 6.2832), y + r * Math.sin(i / 39 * 6.2832)]);
const pins = { type: 'FeatureCollection', features: Array.from({ length: 300 }, (_, i) => ({ type: 'Feature', geometry: { type: 'Point', coordinates: i < 3 ? [-105.5, 39.3] : [-108 + ((i * 0.618) % 1) * 5, 37.5 + ((i * 0.754) % 1) * 4] }, properties: { id: String(i), pinType: ['public', 'dispersed', 'rv_park'][i % 3], location_type: 'campground' } })) } as any;

function Inner() {
  const references = useContext(MapContext);
  const applied = useAppliedSearch();
  const onDid = useHandleOnRegionDidChange();
  const press = useOnCampgroundShapeSourceSelected();
  useEffect(() => { Object.assign(globalThis, { mapReferences: references, store, ring, updateAppliedSearch }); }, [references]);
  const [log] = useState<any[]>([]);
  return (
    <View style={{ flex: 1 }}>
      <Map id="search" userLocationVisible defaultSettings={{ centerCoordinate: [-106, 39], zoomLevel: 7.2 }} onRegionIsChanging={(r) => { log.push(['ch', r.properties.isUserInteraction, Math.round(performance.now())]); }} onRegionDidChange={(r) => { log.push(['did', r.properties.isUserInteraction, Math.round(performance.now())]); (globalThis as any).log = log; onDid(r); }} onPress={() => { log.push(['press']); }}>
        <CampgroundShapeSource cluster geoJson={pins} selectedResult={applied.selectedResult} onPress={(e) => { log.push(['pins', e.features.length]); press(e as any); }} />
        <Route route={route} />
        <OfflineOverlay mapPacks={packs} hideFillOnZoom />
        <Images images={images} />
        <ShapeSource id="wp" shape={{ type: 'Point', coordinates: [-106.3, 39.2] }}>
          <SymbolLayer id="wpl" style={{ iconImage: 'mine', iconAnchor: 'bottom', textField: '1', textFont: ['Montserrat Bold', 'Open Sans SemiBold'], textColor: 'white', textOffset: [0, -0.6], textAnchor: 'bottom', textSize: 14, iconAllowOverlap: true, textAllowOverlap: true }} />
        </ShapeSource>
      </Map>
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0 }} pointerEvents="box-none"><SearchAreaButton /></View>
      <View style={{ position: 'absolute', bottom: 30, left: 12, width: 44, height: 44, backgroundColor: 'white', borderRadius: 22 }}><MapLayerButton showBadge /></View>
      <View style={{ position: 'absolute', bottom: 90, left: 22 }}><RecenterButton onSearchSelected={(x) => { log.push(x); }} /></View>
      {location.search.includes('dots') && <CenteredLoadingDots />}
    </View>
  );
}
const Screen = () => (
  <SearchMapProvider mapKey="search_tab"><MapContextProvider><MapEventContextProvider><Inner /></MapEventContextProvider></MapContextProvider></SearchMapProvider>
);
const Stack = createNativeStackNavigator();
function Page() {
  const [ready, set] = useState(false);
  useEffect(() => { loadFonts().then(() => set(true)); }, []);
  if (!ready) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}><SafeAreaProvider><Provider store={store}><NavigationContainer><BottomSheetProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}><Stack.Screen name="Search" component={Screen} /></Stack.Navigator>
    </BottomSheetProvider></NavigationContainer></Provider></SafeAreaProvider></GestureHandlerRootView>
  );
}
registerRootComponent(Page);
