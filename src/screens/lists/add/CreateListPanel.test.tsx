import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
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
        <CreateListPanel screenHeight={600} isOpen setIsOpen={() => {}} />
      </ToastProvider>,
    );
    act(() => {
      setReachable(store, true);
      store.dispatch(setSession(session));
    });
    const name = screen.getByRole<HTMLInputElement>('textbox', { hidden: true });
    const type = (value: string) => {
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

function Screen() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ToastProvider>
      <button type="button" onClick={() => setIsOpen(true)}>
        New
      </button>
      <CreateListPanel screenHeight={600} isOpen={isOpen} setIsOpen={setIsOpen} />
    </ToastProvider>
  );
}

test('the keyboard gets into the panel only once it is opened, and returns from it on Escape', () => {
  renderKit(<Screen />);
  const opener = screen.getByText('New');
  const name = screen.getByRole('textbox', { hidden: true });
  expect(name.closest('[inert]')).not.toBeNull();

  opener.focus();
  fireEvent.click(opener);
  expect(name.closest('[inert]')).toBeNull();
  expect(document.activeElement).toBe(name);

  fireEvent.keyDown(name, { key: 'Escape' });
  expect(name.closest('[inert]')).not.toBeNull();
  expect(document.activeElement).toBe(opener);
});
