import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react';
import { type ComponentType, useContext } from 'react';
import { Form } from '@/components/form';
import { FormContext } from '@/components/form/FormContext';
import type { FormValues } from '@/components/form/types';
import { renderKit } from '@/components/testing/renderKit';
import { TripDistanceSettings } from '../settings/TripDistanceSettings';
import { TripShape } from './steps/TripShape';

const Stack = createNativeStackNavigator<ParamListBase>();
let values: FormValues | undefined;

function Spy() {
  values = useContext(FormContext).values;
  return null;
}

function edit(Editor: ComponentType, initialValues: FormValues) {
  const Screen = () => (
    <Form initialValues={initialValues} disableHeader>
      <Editor />
      <Spy />
    </Form>
  );
  renderKit(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="TripSettings" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const places = ['a', 'b', 'c'].map((name) => ({ id: name, name }));

test('a stop is removed from the middle, and a new one opens at the end', () => {
  edit(TripShape, { trip: { roundTrip: false }, waypoints: places });
  fireEvent.click(screen.getByTestId('removeInput1'));
  expect(values?.waypoints).toEqual([places[0], places[2]]);
  fireEvent.click(screen.getByText('Add a Stop'));
  expect(values?.waypoints).toEqual([places[0], places[2], null]);
});

test.each([
  [false, [], 0, []],
  [true, [], 1, []],
  [true, places, 3, ['removeInput1', 'removeInput2']],
])('a round trip (%s) with stops %j shows %i fields', (roundTrip, waypoints, count, removable) => {
  edit(TripShape, { trip: { roundTrip }, waypoints });
  expect(screen.queryAllByText('Stop')).toHaveLength(count);
  expect(screen.queryAllByTestId(/removeInput/).map((field) => field.dataset.testid)).toEqual(removable);
});

test('of hours and miles only those of the chosen kind stay', () => {
  edit(TripDistanceSettings, {
    trip: { distanceMode: false, targetDriveTime: 3, targetDistanceMiles: 150 },
  });
  expect(values?.trip).toEqual({ distanceMode: true, targetDriveTime: null, targetDistanceMiles: 150 });
  fireEvent.click(screen.getByRole('radio', { name: 'Hours' }));
  fireEvent.change(screen.getByLabelText('Hours', { selector: 'input' }), { target: { value: '4' } });
  expect(values?.trip).toEqual({ distanceMode: false, targetDriveTime: '4', targetDistanceMiles: null });
});
