import { connectFakeApi } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { selectAmenitySelections } from '@/screens/review/reviewUISelectors';
import { setAmenitySelection } from '@/screens/review/reviewUISlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { postAmenityAnswers } from './postAmenityAnswers';

const reported = jest.spyOn(AnalyticsService, 'exception').mockImplementation();

function openReport() {
  const { api, store } = connectFakeApi();
  api.resources.set('5', { id: '5', path: 'campgrounds', attributes: { name: 'Tumalo' } });
  store.dispatch(setAmenitySelection({ wifi: true, toilets: false }));
  return { api, store, getHeld: () => selectAmenitySelections(store.getState()) };
}

test('answers are written once, however often they are handed in', async () => {
  const { api, store, getHeld } = openReport();
  store.dispatch(postAmenityAnswers('5'));
  store.dispatch(postAmenityAnswers('5'));
  await api.answerAll();
  store.dispatch(postAmenityAnswers('5'));
  await api.answerAll();
  expect(api.requests).toEqual(['PATCH campgrounds/5']);
  expect(api.resources.get('5')?.attributes).toMatchObject({ wifi: true, toilets: false });
  expect(getHeld()).toEqual({});
});

test.each([422, 500])('answers that the server refused with %i stay held', async (status) => {
  const { api, store, getHeld } = openReport();
  api.nextStatus = status;
  store.dispatch(postAmenityAnswers('5'));
  await api.answerAll();
  expect(getHeld()).toEqual({ wifi: true, toilets: false });
  expect(reported).toHaveBeenCalledWith('field_report_answers_failed', expect.anything(), expect.anything());
});

test('the answers of a review begun meanwhile stay', async () => {
  const { api, store, getHeld } = openReport();
  store.dispatch(postAmenityAnswers('5'));
  await flush();
  store.dispatch(setAmenitySelection({ showers: true }));
  await api.answerAll();
  expect(getHeld()).toEqual({ showers: true });
});
