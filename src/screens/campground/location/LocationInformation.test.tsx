import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { clipboard } from '@/platform/clipboard';
import { updateModelsById } from '@/store/models/modelActions';
import { CampgroundDetailsStackProvider } from '../details/CampgroundDetailsStackContext';
import { type PlaceDetails, useCampground } from '../details/useCampground';
import { LocationInformation } from './LocationInformation';

// jsdom draws no map.
jest.mock('@/map/view', () => ({ StillMap: () => null, CampgroundShapeSource: () => null }));

const camp: PlaceDetails = {
  id: '1',
  type: 'campgrounds',
  name: 'Tumalo',
  regionName: 'Oregon',
  category: 'established',
  latitude: 44.5,
  longitude: -110.2,
  coordinates: { type: 'Point', coordinates: [-110.2, 44.5] },
  address: '1 River Road',
  directions: 'Over the bridge.',
};

function Section() {
  return <LocationInformation campground={useCampground()} locationType="campground" />;
}

function draw(facts: PlaceDetails = {}) {
  const { store } = renderKit(
    <CampgroundDetailsStackProvider id="1">
      <Section />
    </CampgroundDetailsStackProvider>,
  );
  act(() => void store.dispatch(updateModelsById({ campgrounds: { 1: { ...camp, ...facts } } } as never)));
}

const headings = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);
const hasMap = () => screen.queryByTestId('fullscreen_map_open') !== null;

test('tells the way in words, on a map and by numbers', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  draw();
  expect(screen.getByText('Tumalo is located in Oregon')).toBeTruthy();
  expect(headings()).toEqual(['Location', 'DIRECTIONS', 'ADDRESS', 'COORDINATES']);
  expect(screen.getByText(/44\.5 N\s+110\.2 W/)).toBeTruthy();
  fireEvent.click(screen.getByTestId('fullscreen_map_open'));
  const params = { headerTitle: 'Tumalo', coordinates: camp.coordinates };
  expect(navigate).toHaveBeenCalledWith('MapFullScreen', { screen: 'MapFullScreen', params });
});

test('a place known only approximately keeps its position to itself', () => {
  draw({ generalLocation: true, regionName: undefined });
  expect(headings()).toEqual(['Location']);
  expect(screen.queryByText(/is located in/)).toBeNull();
  expect(hasMap()).toBe(true);
  expect(screen.queryByText('Get Directions')).toBeNull();
});

test.each([
  ['on the equator', 0, true],
  ['nowhere', undefined, false],
])('a place %s has no coordinates to read', (_, latitude, isOnMap) => {
  draw({ latitude, longitude: isOnMap ? -80 : undefined });
  expect(screen.getByText('Not Available')).toBeTruthy();
  expect(hasMap()).toBe(isOnMap);
  expect(screen.getByTestId('campground_directions_get').getAttribute('aria-disabled')).toBe(
    isOnMap ? null : 'true',
  );
});

test.each([
  [
    { free: true, category: 'dispersed', detailedCategory: 'dispersed' },
    ['Free Camping', 'Dispersed Camping'],
  ],
  [{ free: true, category: 'overnight_parking', detailedCategory: 'overnight_parking' }, []],
  [{ detailedCategory: 'rv_park' }, ['RV Park']],
])('%o is labelled %o', (facts, labels) => {
  draw(facts);
  expect(screen.queryAllByText(/Camping$|^RV/).map(({ textContent }) => textContent)).toEqual(labels);
});

test('shows the position of a pin to a meter; copies the stored numbers, and says so', async () => {
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue();
  draw({ latitude: 44.07497721410783 });
  expect(screen.getByText(/^44\.07498 N\s/)).toBeTruthy();
  fireEvent.click(screen.getByText('Copy Coordinates'));
  expect(setText).toHaveBeenCalledWith('44.07497721410783,-110.2');
  expect(await screen.findByText('Copied to clipboard!')).toBeTruthy();
});

test('hands the place to an app of the user’s choice', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue({} as Window);
  draw();
  fireEvent.click(screen.getByText('Get Directions'));
  fireEvent.click(await screen.findByText('Google Maps'));
  expect(open.mock.calls[0][0]).toContain(encodeURIComponent('44.5,-110.2'));
  await waitFor(() => expect(screen.queryByTestId('directions_popup')).toBeNull());
});
