import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { useAnimatedHeader } from '@/navigation/headers/useAnimatedHeader';
import { useModalHeader } from '@/navigation/headers/useModalHeader';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { type FormHeaderInput, useFormHeader } from './useFormHeader';

jest.mock('@/navigation/headers/useAnimatedHeader', () => ({ useAnimatedHeader: jest.fn() }));
jest.mock('@/navigation/headers/useModalHeader', () => ({ useModalHeader: jest.fn() }));
const listeners = [jest.fn(), jest.fn(), jest.fn()] as const;
const animatedHeader = jest.mocked(useAnimatedHeader).mockReturnValue(listeners as never);
const modalHeader = jest.mocked(useModalHeader);

function renderHeader(input: FormHeaderInput) {
  const store = createTestStore();
  const goBack = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={{ goBack } as never}>{children}</NavigationContext>
    </Provider>
  );
  const { result } = renderHook(() => useFormHeader(input), { wrapper });
  return {
    result: result.current,
    animated: animatedHeader.mock.lastCall?.[0],
    modal: modalHeader.mock.lastCall?.[0],
    getPrompt: () => selectPromptConfig(store.getState()),
    goBack,
  };
}

test.each<[FormHeaderInput, object]>([
  [{}, { leftBack: true }],
  [{ type: 'TRAPPED', headerProps: { title: 'T' } }, { title: 'T' }],
  [{ type: 'WIZARD' }, { leftBack: true }],
  [
    { type: 'ADD_EDIT', headerProps: { title: 'T', type: 'NONE' } },
    { rightClose: true, hideShadow: true, title: 'T', type: 'ADD_EDIT' },
  ],
  [
    { type: 'NONE', disabled: true },
    { leftBack: true, type: 'NONE', disableHeader: true },
  ],
])('header of %j', (input, options) => {
  const { result, animated, modal } = renderHeader(input);
  expect(animated).toEqual({ disableHeader: false, type: undefined, ...options });
  expect(modal).toEqual({ disableHeader: true });
  expect(result).toBe(listeners);
});

test('a modal form has the modal header and no listeners', () => {
  const { result, animated, modal } = renderHeader({ type: 'MODAL' });
  expect([result, animated]).toEqual([undefined, { disableHeader: true }]);
  expect(modal).toEqual({ rightClose: true, disableHeader: false });
});

test('a changed wizard asks before it is left', () => {
  const { animated, getPrompt, goBack } = renderHeader({ type: 'WIZARD', hasChanged: true });
  expect(animated?.rightIcon?.icon).toBe('close');
  animated?.rightIcon?.onPress?.();
  expect(getPrompt()?.title).toBe('Are you sure you want to leave?');
  expect(goBack).not.toHaveBeenCalled();
  getPrompt()?.rightButtonConfig.action?.();
  expect(goBack).toHaveBeenCalledTimes(1);
});
