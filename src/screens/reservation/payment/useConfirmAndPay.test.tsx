/*
 * Drives the payment hook through a real store, a fake server and a fake card provider, and counts
 * what a camper would notice: charges, prompts, receipts opened and purchases reported. A press
 * starts a submit in its turn, finish answers the waiting requests, and the prompt is read back
 * from the store. The tests share one provider, storage map, server and store, which are emptied
 * or built anew before each test. Most cases fail one step first and then check that a further
 * press completes the booking with a single charge.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { connectFakeApi, type TestStore } from '@/actions/testing/createTestStore';
import type { FakeApi } from '@/actions/testing/FakeApi';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { cardPayment } from '@/platform/stripe';
import { confirmOnce } from '@/platform/stripe/confirmOnce';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateModelsById } from '@/store/models/modelActions';
import { updateUI } from '@/store/ui/uiSlice';
import { useOneAtATime } from '../wizard/useOneAtATime';
import { noteUnfinishedBooking } from './unfinishedBookings';
import { useConfirmAndPay } from './useConfirmAndPay';

const mockSaved = new Map<string, string>();
jest.mock('@/platform/keyValueStorage', () => ({
  keyValueStorage: {
    getItem: async (key: string) => mockSaved.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockSaved.set(key, value),
    removeItem: async (key: string) => void mockSaved.delete(key),
  },
}));

/**
 * "unanswered" leaves the card uncharged, while "answer lost" charges it and then throws. To the
 * caller both look like a timeout, which is why the charge has to be looked up afterwards.
 */
type CardFailure = 'refused' | 'unanswered' | 'answer lost' | 'incomplete' | 'cancelled';

/** Charges each payment once and refuses it ever after, as the real one does. */
const provider = {
  charges: [] as string[],
  failure: undefined as CardFailure | undefined,
  // The failure is taken out before it acts, so it spoils one charge and the next press meets a
  // provider that works. A secret is recorded just before "answer lost" throws; a second charge of
  // the same secret is then refused.
  async charge(secret: string) {
    const { failure } = provider;
    provider.failure = undefined;
    if (failure === 'cancelled') throw new Error('Cancelled by user');
    if (failure === 'incomplete') return { error: { message: 'Card details not complete' } };
    if (failure === 'refused' || provider.charges.includes(secret)) return { error: { message: 'No.' } };
    if (failure === 'unanswered') return { error: { message: 'Timeout' } };
    provider.charges.push(secret);
    if (failure === 'answer lost') throw new Error('Timeout');
    return {};
  },
};
let api: FakeApi;
let store: TestStore;
let open: jest.SpyInstance;
let report: jest.SpyInstance;

beforeEach(() => {
  ({ api, store } = connectFakeApi());
  mockSaved.clear();
  Object.assign(provider, { charges: [], failure: undefined });
  // The real confirmOnce stays in the test. It gets the charge and a way to ask whether the secret
  // has been charged, here a look into the list.
  jest.spyOn(cardPayment, 'confirmPayment').mockImplementation((secret) =>
    confirmOnce(
      () => provider.charge(secret),
      async () => provider.charges.includes(secret),
    ),
  );
  open = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  report = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const attributes = { pendingChargeSecrets: ['one'], subtotal: '126.00' };
  // The reservation has to be in both places: the hook reads it from the store, and the server
  // needs it to take the booking.
  api.resources.set('7', { id: '7', path: 'reservations', attributes });
  store.dispatch(
    updateModelsById({
      reservations: { 7: { id: '7', type: 'reservations', ...attributes } },
      users: { 1: { id: '1', type: 'users', name: 'Ann', email: 'ann@example.com' } },
    }),
  );
  store.dispatch(updateUI({ displayedReservationId: '7' }));
});
afterEach(() => jest.restoreAllMocks());

/**
 * Both hooks live in one component, so presses, resubmits and "Finish Booking" queue at the same
 * turns, as they would on a screen.
 */
function useCheckout() {
  const turns = useOneAtATime();
  return { turns, payment: useConfirmAndPay(turns) };
}

function openCheckout() {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useCheckout, { wrapper });
  // Reads the result at the time of the press, so a later press uses the hook as last rendered.
  // The promise is dropped, because the submit waits for answers that the test gives afterwards.
  const press = () => {
    const { turns, payment } = result.current;
    void turns.run(() => payment.submit({}));
  };
  return Object.assign(press, { getCurrent: () => result.current });
}

const finish = () => act(() => api.answerAll());
const getPrompt = () => selectPromptConfig(store.getState());
const countOf = (request: string) => api.requests.filter((sent) => sent === request).length;
/**
 * A purchase sends two events, so counting by name gives one for each purchase.
 */
const countReports = () => report.mock.calls.filter(([name]) => name === 'ecommerce_purchase').length;

const notPaid = 'We were unable to process your payment.';
const verify = 'There was an issue with the payment. Please verify the card details and try again.';

/**
 * A number is the status the server answers with. "unanswered" loses the request before the server
 * has it, "answer lost" after.
 */
type Failing = { card?: CardFailure; commit?: number | 'unanswered' | 'answer lost' };

test.each<[string, Failing, string]>([
  ['the card is refused', { card: 'refused' }, verify],
  ['the card is not complete', { card: 'incomplete' }, 'Please enter Card Details'],
  ['the provider does not answer', { card: 'unanswered' }, verify],
  ['the server refuses the booking', { commit: 422 }, notPaid],
  ['the server fails', { commit: 500 }, notPaid],
  ['the connection is lost before the booking', { commit: 'unanswered' }, notPaid],
  ['the answer to the booking is lost', { commit: 'answer lost' }, notPaid],
])('when %s the camper is told, and a further press charges once', async (_, { card, commit }, message) => {
  const press = openCheckout();
  provider.failure = card;
  if (typeof commit === 'number') api.nextStatus = commit;
  // The async act lets the storage and card steps finish, so that the booking request is already
  // out when its exchange is picked below.
  await act(async () => press());
  if (typeof commit === 'string') {
    const [exchange] = api.exchanges;
    // The server takes the booking first and then the connection drops, so the camper is told of a
    // failure although the stay is booked.
    if (commit === 'answer lost') api.receive(exchange);
    exchange.lose();
  }
  await finish();
  expect(getPrompt()).toMatchObject({ title: 'So sorry', description: message });
  expect(open).not.toHaveBeenCalled();
  expect(countReports()).toBe(0);

  // Presses "Resubmit Payment". After a card failure the step is still a charge; after a failed
  // booking the secret counts as confirmed and just the booking is sent again. Both ways end with
  // one charge of "one".
  act(() => getPrompt()?.rightButtonConfig.action?.());
  await finish();
  expect(provider.charges).toEqual(['one']);
  expect(open.mock.calls).toEqual([['ReservationSuccess', undefined]]);
  expect(countReports()).toBe(1);
});

test('a charge whose answer is lost counts as made', async () => {
  const press = openCheckout();
  provider.failure = 'answer lost';
  act(press);
  await finish();
  expect(getPrompt()).toBeNull();
  expect(provider.charges).toEqual(['one']);
  expect(open).toHaveBeenCalledTimes(1);
});

test('presses meanwhile and afterwards neither charge nor book again', async () => {
  const press = openCheckout();
  // The second press comes in the same tick, before anything has rendered, and the third while the
  // booking waits for its answer. Neither may start a submit of its own.
  act(() => {
    press();
    press();
  });
  await act(async () => press());
  await finish();
  expect(open).toHaveBeenCalledTimes(1);

  // After the booking the step is to show the receipt, so this press opens it a second time
  // without a charge, a request or a report.
  act(press);
  await finish();
  expect(open).toHaveBeenCalledTimes(2);
  expect(provider.charges).toEqual(['one']);
  expect(countOf('POST reservation-requests')).toBe(1);
  expect(countReports()).toBe(1);
});

test('a payment that the camper gives up ends without a word', async () => {
  const press = openCheckout();
  provider.failure = 'cancelled';
  act(press);
  await finish();
  expect(getPrompt()).toBeNull();
  expect(open).not.toHaveBeenCalled();
});

test('a stay that is paid for but not booked does not change', async () => {
  const checkout = openCheckout();
  // Taken from the first render on purpose: canChange reads refs and the store, so even this old
  // function must notice the charge made later.
  const { payment } = checkout.getCurrent();
  expect(payment.canChange()).toBe(true);
  api.nextStatus = 500;
  act(checkout);
  await finish();
  expect([...mockSaved.values()]).toEqual(['7']);

  // canChange opens a prompt and thereby updates the store, hence the act. The void keeps the
  // callback from returning a value.
  act(() => void expect(payment.canChange()).toBe(false));
  act(() => getPrompt()?.rightButtonConfig.action?.());
  await finish();
  expect(provider.charges).toEqual(['one']);
  expect(open).toHaveBeenCalledTimes(1);
  expect(mockSaved.size).toBe(0);
});

test.each<[string, number | undefined, string[], string]>([
  ['was paid for is booked instead of another charge', undefined, [], '6'],
  ['was never paid for does not stand in the way', 422, ['one'], '7'],
  ['may be paid for stops the charge while the server fails', 500, [], '7'],
])('an earlier stay here that %s', async (_, status, charges, displayedId) => {
  api.resources.set('6', { id: '6', path: 'reservations', attributes: {} });
  // The displayed reservation names no campground, so the note is filed without one too and the
  // checkout finds it.
  await store.dispatch(noteUnfinishedBooking(undefined, '6'));
  const press = openCheckout();
  // The status meets the first request, which is the booking of stay 6. With 422 its note is
  // dropped, and stay 7 is then charged and booked as usual.
  api.nextStatus = status;
  await act(async () => press());
  await finish();
  expect(provider.charges).toEqual(charges);
  expect(store.getState().ui.displayedReservationId).toBe(displayedId);
  expect(open).toHaveBeenCalledTimes(status === 500 ? 0 : 1);
  // Booking the earlier stay reports nothing, so the reports match the charges: 0, 1 and 0.
  expect(countReports()).toBe(charges.length);
});
