import { act, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import type { TripSegment } from '@/store/models/resources';
import { useAppSelector } from '@/store/react';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { displayTrip } from '../testing/displayTrip';
import { getStopRows } from './getStopRows';
import { WaypointListItem } from './WaypointListItem';

const dismissList = jest.fn();

const Rows = () =>
  getStopRows(useAppSelector(selectWaypointsForDisplayedTrip)).map(({ key, stop, ...row }) => (
    <WaypointListItem key={key} waypoint={stop} {...row} dismissList={dismissList} />
  ));

const stops = [
  { id: '5', name: 'Moab', note: 'Fill the tank' },
  { id: '6', name: 'Provo' },
];

const ownerTexts = ['Replace', 'Delete', 'Replace', 'Delete', 'Add Note'];

test.each<[string, string, TripSegment, string[], string[]]>([
  ['own', '1', { distance: 0.2, driveTime: 125 }, ['1 miles', '2:05 hours'], ownerTexts],
  ['own, with no time between its stops', '1', { distance: 7, driveTime: 0 }, ['7 miles'], ownerTexts],
  ['somebody else’s', '2', { distance: 7.1, driveTime: 45 }, ['8 miles', '45 minutes'], []],
])('the stops of a trip: %s', (_whose, userId, leg, legTexts, editing) => {
  const { store } = renderKit(<Rows />);
  // The way back is not shown: the trip goes one way.
  const segments = [
    { ...leg, from: '5', to: '6' },
    { from: '6', to: '5', distance: 99 },
  ];
  act(() => displayTrip(store, stops, { userId, segments }));
  const read = (text: RegExp) => screen.queryAllByText(text).map(({ textContent }) => textContent);
  expect(read(/^\d.*(miles|hours|minutes)$/)).toEqual(legTexts);
  expect(read(/^(Replace|Delete|Add Note)$/).sort()).toEqual([...editing].sort());
  expect(screen.queryAllByLabelText(/^Add /)).toHaveLength(editing.length ? 3 : 0);
  expect(read(/Fill the tank/)).toHaveLength(1);
});
