import { createTestStore } from '@/actions/testing/createTestStore';
import { defaultGeoPosition, updateGeolocationStatus } from '@/map/geolocation/geolocationSlice';
import { updateModelsById } from '@/store/models/modelActions';
import { buildNetworkReport } from './buildNetworkReport';

const online = { isConnected: true, isInternetReachable: true };
const onWifi = { ...online, type: 'wifi', details: { ssid: 'Camp' } };
const onCell = (details: object) => ({ ...online, type: 'cellular', details });

test.each([
  [
    'before the first fix, on Wi-Fi',
    onWifi,
    [0, 0],
    { wifiStatus: true, cellGeneration: null, cellNetwork: undefined, latitude: 44, longitude: -121 },
  ],
  [
    'on the equator, on a named network',
    onCell({ cellularGeneration: '4g', carrier: 'Acme' }),
    [0, 12],
    { wifiStatus: false, cellGeneration: '4g', cellNetwork: 'Acme', latitude: 44, longitude: 12 },
  ],
  [
    'on a network without a name',
    onCell({ cellularGeneration: null, carrier: '' }),
    [45, -122],
    { wifiStatus: false, cellGeneration: null, cellNetwork: undefined, latitude: 45, longitude: -122 },
  ],
  [
    'on an iPhone, which does not name the network',
    onCell({ cellularGeneration: '5g', carrier: '--' }),
    [45, -122],
    { wifiStatus: false, cellGeneration: '5g', cellNetwork: undefined, latitude: 45, longitude: -122 },
  ],
])('%s', (_name, connection, [latitude, longitude], expected) => {
  const store = createTestStore();
  store.dispatch({ type: 'UPDATE_NETWORK_STATUS', payload: connection });
  store.dispatch(
    updateModelsById({ campgrounds: { 5: { id: '5', type: 'campgrounds', latitude: 44, longitude: -121 } } }),
  );
  const coords = { ...defaultGeoPosition.coords, latitude, longitude };
  store.dispatch(updateGeolocationStatus({ ...defaultGeoPosition, coords }));
  expect(buildNetworkReport(store.getState(), { campgroundId: '5', computedSpeed: 3 })).toEqual({
    type: 'networkReports',
    campgroundId: '5',
    authorId: '1',
    computedSpeed: 3,
    ...expected,
  });
});
