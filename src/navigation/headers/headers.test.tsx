import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { createContext, useContext } from 'react';
import { type HeaderOptions, useAnimatedHeader, useModalHeader } from '.';
import { SheetCloseContext } from './SheetCloseContext';

const Stack = createNativeStackNavigator<ParamListBase>();
const Options = createContext<HeaderOptions>({});

function AnimatedPage() {
  useAnimatedHeader(useContext(Options));
  return null;
}
function ModalPage() {
  useModalHeader(useContext(Options));
  return null;
}

const draw = (options: HeaderOptions, Page = AnimatedPage) => (
  <Options.Provider value={options}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  </Options.Provider>
);

const names = () => screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));

const noop = () => undefined;

test.each<[string, typeof AnimatedPage, HeaderOptions, (string | null)[]]>([
  ['back and close', AnimatedPage, { leftBack: true, rightClose: true }, ['Back', 'Close']],
  ['the close wins over an icon', AnimatedPage, { rightClose: true, rightIcon: { icon: 'more' } }, ['Close']],
  ['an icon without a handler', AnimatedPage, { rightIcon: { icon: 'more' } }, []],
  ['a label without a handler', AnimatedPage, { rightLabel: 'SAVE' }, []],
  ['both layers are one button', AnimatedPage, { type: 'TRANSPARENT', leftBack: true }, ['Back']],
  ['hidden though disabled', AnimatedPage, { type: 'NONE', leftBack: true, disableHeader: true }, []],
  ['a modal', ModalPage, { leftBack: true, rightClose: true }, ['Back', 'Close']],
  ['a modal icon', ModalPage, { rightIcon: { icon: 'share', onPress: noop } }, ['Share']],
])('%s', (_, Page, options, expected) => {
  render(draw({ title: 'Pine Flat', ...options }, Page));
  expect(names()).toEqual(expected);
  expect(screen.queryAllByText('Pine Flat')).toHaveLength(options.type === 'NONE' ? 0 : 1);
});

test('an icon turns into a text button, which calls the newest handler and reports the press', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = render(draw({ rightLabel: 'SAVE', rightIcon: { icon: 'more', onPress: first } }));
  expect(screen.queryByText('SAVE')).toBeNull();
  rerender(draw({ rightLabel: 'SAVE', rightIcon: { onPress: first } }));
  rerender(draw({ rightLabel: 'SAVE', rightIcon: { onPress: second } }));
  fireEvent.click(screen.getByText('SAVE'));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('inside the sign-in sheet the close closes the sheet', () => {
  const [close, onRightPress] = [jest.fn(), jest.fn()];
  render(<SheetCloseContext value={close}>{draw({ rightClose: true, onRightPress })}</SheetCloseContext>);
  fireEvent.click(screen.getByLabelText('Close'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(onRightPress).not.toHaveBeenCalled();
});
