import { render } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { GestureDetector, TouchableOpacity } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { EventedTouchableOpacity, GestureArea } from '@/components/touchable';
import { store } from '@/store/store';

/** A tap gesture around Android's own touchable takes its presses; a draggable list takes them from it, too. */
test.each([
  ['on a screen', false, { android: [false, false], ios: [true, false] }],
  ['in a draggable list', true, { android: [true, true], ios: [true, false] }],
])('the touchable %s', (_place, isInGestureArea, expected) => {
  const { UNSAFE_queryByType: find } = render(
    <Provider store={store}>
      <GestureArea value={isInGestureArea}>
        <EventedTouchableOpacity onPress={jest.fn()}>
          <Text>Go</Text>
        </EventedTouchableOpacity>
      </GestureArea>
    </Provider>,
  );
  const [hasTapGesture, isOfGestureLibrary] = [GestureDetector, TouchableOpacity].map((type) =>
    Boolean(find(type as never)),
  );
  expect([hasTapGesture, isOfGestureLibrary]).toEqual(Platform.select(expected));
});
