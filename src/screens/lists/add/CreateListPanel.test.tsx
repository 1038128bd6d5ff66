import { act, fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { session } from '@/actions/testing/createTestStore';
import { FakeApi } from '@/actions/testing/FakeApi';
import { quarvelModelInstance } from '@/api/clients';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { ToastProvider } from '@/navigation/toast/ToastProvider';
import { setSession } from '@/store/session/sessionSlice';
import { CreateListPanel } from './CreateListPanel';

test.each([
  ['is created', undefined],
  ['is refused', 500],
])('a list that %s after its panel was closed leaves the next name alone', async (_, status) => {
  const api = new FakeApi();
  quarvelModelInstance.defaults.adapter = api.adapter;
  const { store } = renderKit(
    <ToastProvider>
      <CreateListPanel screenHeight={600} nameField={createRef<TextInput>()} />
    </ToastProvider>,
  );
  act(() => {
    setReachable(store, true);
    store.dispatch(setSession(session));
  });
  const name = screen.getByRole<HTMLInputElement>('textbox', { hidden: true });
  const type = (value: string) => {
    fireEvent.focus(name);
    fireEvent.change(name, { target: { value } });
  };
  type('Lakes');
  await act(async () => void fireEvent.click(screen.getByText('Create')));
  fireEvent.click(screen.getByText('Cancel'));
  type('Rivers');

  api.nextStatus = status;
  await act(() => api.answerAll());
  expect(api.requests).toEqual(['POST lists']);
  expect(name.value).toBe('Rivers');
  expect(screen.queryAllByText('Lakes couldn’t be created.')).toHaveLength(status ? 1 : 0);
});
