import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { connectFakeApi, setReachable } from '@/actions/testing/createTestStore';
import { updateModelsById } from '@/store/models/modelActions';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { LocationRecord } from '../../LocationRecord';
import { AddEditWizardContextProvider, useAddEditWizardContext } from '../AddEditWizardContext';
import { useFormSubmit } from './useFormSubmit';

const well = { type: 'waterStations', name: 'Well', latitude: 44.5, longitude: -121.5 } as const;

function open() {
  const { api, store } = connectFakeApi();
  const { result, unmount } = renderHook(() => ({ ...useAddEditWizardContext(), ...useFormSubmit() }), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <AddEditWizardContextProvider>{children}</AddEditWizardContextProvider>
      </Provider>
    ),
  });
  const save = () => act(async () => void result.current.submitFormAndUpdateValues({}));
  const answerAll = () => act(() => api.answerAll());
  const getStored = () => [...api.resources.values()].map(({ attributes }) => attributes);
  const begin = ({ type, detailedCategory, ...values }: LocationRecord) => {
    act(() => result.current.chooseKind({ type, detailedCategory }));
    act(() => result.current.updateForm(values));
  };
  begin(well);
  return { api, wizard: result, unmount, begin, store, save, answerAll, getStored };
}

test('a late answer leaves the next place alone', async () => {
  const { begin, save, answerAll, getStored } = open();
  await save();
  begin({ ...well, type: 'dumpStations', name: 'Dump' });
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
  ['another kind', 'campgrounds', 'public', ['public campgrounds']],
  ['another type', 'dumpStations', undefined, ['undefined dumpStations']],
  ['the same kind again', 'campgrounds', 'private', ['private campgrounds', 'private campgrounds']],
] as const)(
  'without a connection, after going back to the kinds: %s',
  async (_what, type, category, expected) => {
    const { begin, wizard, save, store } = open();
    act(() => setReachable(store, false));
    begin({ ...well, type: 'campgrounds', detailedCategory: 'private' });
    await save();
    act(() => wizard.current.chooseKind({ type, detailedCategory: category }));
    await save();
    const waiting = selectModelsPendingSave(store.getState());
    expect(waiting.map((place) => `${place.detailedCategory} ${place.type}`)).toEqual(expected);
  },
);

test('two stations of one name that lie side by side are two', async () => {
  const { begin, save, answerAll, getStored } = open();
  await save();
  await answerAll();
  begin(well);
  await save();
  await answerAll();
  expect(getStored()).toHaveLength(2);
});

test('a place that was stored though the answer was an error is changed by the next save', async () => {
  const { api, wizard, store, save, answerAll, getStored } = open();
  await save();
  // The app may be closed before the answer comes.
  expect(selectModelsPendingSave(store.getState())).toEqual([expect.objectContaining(well)]);
  const [exchange] = api.exchanges;
  api.receive(exchange);
  exchange.answer = { status: 502, body: null };
  await answerAll();
  // Whoever was told of the failure may begin again at the kinds.
  act(() => wizard.current.chooseKind({ type: well.type }));
  act(() => wizard.current.updateForm({ name: 'Deep Well' }));
  await save();
  await answerAll();
  expect(getStored()).toEqual([expect.objectContaining({ name: 'Deep Well' })]);
});

test.each([
  [503, ['Deep Well']],
  [422, []],
])('a change that is answered with %s after its form was left', async (status, kept) => {
  const { api, wizard, store, unmount, answerAll } = open();
  const stored = { ...well, id: '7' };
  act(() => void store.dispatch(updateModelsById({ waterStations: { 7: stored } } as never)));
  api.resources.set('7', { id: '7', path: 'water-stations', attributes: stored });
  api.nextStatus = status;
  const change = { id: '7', type: well.type, name: 'Deep Well' };
  await act(async () => void wizard.current.submitFormAndUpdateValues(change).catch(() => undefined));
  unmount();
  await answerAll();
  expect(selectModelsPendingSave(store.getState()).map(({ name }) => name)).toEqual(kept);
});
