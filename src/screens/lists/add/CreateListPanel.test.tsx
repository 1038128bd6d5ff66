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
  ['is created', undefined, '1', 0],
  ['is refused', 422, '1', 1],
  ['is refused for somebody else', 422, '2', 0],
])(
  'a list that %s after its panel was closed leaves the next name alone',
  async (_, status, userId, told) => {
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

    act(() => void store.dispatch(setSession({ ...session, userId })));
    api.nextStatus = status;
    await act(() => api.answerAll());
    expect(api.resources.size).toBe(status ? 0 : 1);
    expect(name.value).toBe('Rivers');
    expect(screen.queryAllByText('Lakes couldn’t be created.')).toHaveLength(told);
  },
);
