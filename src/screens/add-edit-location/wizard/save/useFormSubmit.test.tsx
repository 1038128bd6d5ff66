import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import { AddEditWizardContextProvider, useAddEditWizardContext } from '../AddEditWizardContext';
import { useFormSubmit } from './useFormSubmit';

const well = { type: 'waterStations', name: 'Well', latitude: 44.5, longitude: -121.5 } as const;

function open() {
  const { api, store } = connectFakeApi();
  const { result } = renderHook(() => ({ ...useAddEditWizardContext(), ...useFormSubmit() }), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <AddEditWizardContextProvider>{children}</AddEditWizardContextProvider>
      </Provider>
    ),
  });
  const save = () => act(async () => void result.current.submitFormAndUpdateValues({}));
  const answerAll = () => act(() => api.answerAll());
  const getStored = () => [...api.resources.values()].map(({ attributes }) => attributes);
  act(() => result.current.startOver(well));
  return { wizard: result, store, save, answerAll, getStored };
}

test('a late answer leaves the next place alone', async () => {
  const { wizard, save, answerAll, getStored } = open();
  await save();
  act(() => wizard.current.startOver({ ...well, type: 'dumpStations', name: 'Dump' }));
  await answerAll();
  await save();
  await answerAll();
  expect(getStored().map(({ name }) => name)).toEqual(['Well', 'Dump']);
});

test('a point that was moved during a save goes out with the next one', async () => {
  const { wizard, save, answerAll, getStored } = open();
  await save();
  act(() => wizard.current.updateForm({ latitude: 45 }));
  await answerAll();
  await save();
  await answerAll();
  expect(getStored()).toEqual([expect.objectContaining({ name: 'Well', latitude: 45 })]);
});

test.each([
  ['another kind of the same place', { detailedCategory: 'public' }, ['public']],
  ['another place', { name: 'Elk Flat' }, ['private', 'private']],
])('without a connection, after going back to the kinds: %s', async (_what, changes, expected) => {
  const { wizard, save, store } = open();
  act(() => setReachable(store, false));
  const camp = { ...well, type: 'campgrounds', detailedCategory: 'private' } as const;
  act(() => wizard.current.startOver(camp));
  await save();
  act(() => wizard.current.startOver({ ...camp, latitude: 44.5001, ...changes }));
  await save();
  const waiting = selectModelsPendingSave(store.getState()) as { detailedCategory?: string }[];
  expect(waiting.map(({ detailedCategory }) => detailedCategory)).toEqual(expected);
});
