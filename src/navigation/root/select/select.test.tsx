import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ScreenModeContext } from '@/components/hooks';
import { StackTypeContext } from '@/components/hooks/StackTypeContext';
import { NavigationService } from '@/navigation/NavigationService';
import { registerRoutes } from '@/navigation/routes';
import { stackProps } from '@/navigation/stackProps';
import { SelectScreen } from './SelectScreen';
import { SelectStack } from './SelectStack';

const Root = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
const Nothing = () => null;

const options = [
  { name: 'tent', label: 'Tent' },
  { name: 'rv', label: 'RV' },
];
const select = (fromKey?: string) => ({
  id: 'camperType',
  title: 'Camper',
  fromKey,
  options,
  keyAccessor: 'name',
  labelAccessor: 'label',
});

// A wizard whose steps are screens of one name, and which opens anew when asked for from elsewhere.
const Wizard = () => (
  <Inner.Navigator {...stackProps}>
    <Inner.Screen name="EditReview" component={Nothing} initialParams={{ stepIndex: 0 }} />
  </Inner.Navigator>
);

function openApp(isModal: boolean) {
  registerRoutes({ EditReview: { title: 'Write a Review', opensAnew: true } });
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <StackTypeContext.Provider value={isModal ? 'native' : 'root'}>
      <ScreenModeContext.Provider value={isModal ? 'modal' : 'screen'}>
        <NavigationContainer ref={container}>
          <Root.Navigator {...stackProps}>
            <Root.Screen name="EditReview" component={isModal ? Nothing : Wizard} />
            <Root.Screen name="Select" component={isModal ? SelectScreen : SelectStack} />
          </Root.Navigator>
        </NavigationContainer>
      </ScreenModeContext.Provider>
    </StackTypeContext.Provider>,
  );
  NavigationService.setContainer(container as never);
  return container;
}

test.each([true, false])('the choice goes back to the very screen that asked (in a modal: %s)', (isModal) => {
  const container = openApp(isModal);
  act(() => container.current?.setParams({ stepIndex: 3 } as never));
  const asker = container.getCurrentRoute()?.key;
  const params = select(asker);
  act(() => container.navigate('Select', isModal ? params : { screen: 'Select', params }));
  expect(screen.getByText('Camper')).toBeTruthy();
  act(() => void fireEvent.click(screen.getByText('RV')));
  expect(container.getCurrentRoute()).toMatchObject({
    key: asker,
    params: { stepIndex: 3, result: { camperType: 'rv' } },
  });
});

test('without parameters the list is empty and can be left', () => {
  const container = openApp(true);
  act(() => container.navigate('Select'));
  fireEvent.click(screen.getByLabelText('Back'));
  expect(container.getCurrentRoute()?.name).toBe('EditReview');
});
