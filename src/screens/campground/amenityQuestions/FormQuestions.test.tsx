/*
 * Checks both ways of answering: the list inside a form, with the count in the store, and the
 * cards on their own. The card test runs once with numbers and once with booleans, since "unsure"
 * is reported in the first form only.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderFields } from '@/components/form/testing/renderFields';
import { renderKit } from '@/components/testing/renderKit';
import { selectAmenitiesSheetCount } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import type { AmenityQuestions } from './AmenityResponse';
import { AmenitySelection } from './AmenitySelection';
import { questionsField } from './questionsField';

/**
 * The order of the keys is the order of the cards: water, toilets, showers.
 */
const questions: AmenityQuestions = Object.fromEntries(
  ['water', 'toilets', 'showers'].map((key) => [key, { key, name: key, icon: key, question: `Any ${key}?` }]),
);
const field = {
  name: 'amenities',
  type: 'questions',
  countField: 'amenitiesSheetCount',
  options: { selector: () => questions },
};

const choose = (question: string, answer: string) => {
  // Each row has buttons with the same test ids, so the search starts from the group named by its
  // question.
  const row = screen.getByRole('radiogroup', { name: question });
  fireEvent.click(row.querySelector(`[data-testid=radio_button_${answer}]`) as Element);
};

test('the list keeps every answer, and only answers are counted', () => {
  // Water is already answered with 1. Price also holds a 1 but is no question, so the count is 1.
  const { store, form, setValues } = renderFields([field], { price: 1, water: 1 }, questionsField);
  expect(selectAmenitiesSheetCount(store.getState())).toBe(1);
  // The cards show first, and they leave out a question that has its answer.
  expect(screen.queryByText('Any water?')).toBeNull();
  act(() => void store.dispatch(updateUI({ amenitiesSheetToggle: true })));
  choose('Any toilets?', 'Yes');
  // Changes the form between two presses: the next answer must carry price 5, not the 1 from when
  // the rows were drawn.
  setValues({ price: 5 });
  choose('Any showers?', 'Unsure');
  choose('Any toilets?', 'No');
  expect(form.values).toEqual({ price: 5, water: 1, toilets: 1, showers: 2 });
  expect(selectAmenitiesSheetCount(store.getState())).toBe(3);
});

test.each([
  [true, [{}, { water: 0 }, { water: 0, toilets: 2 }, { water: 0, toilets: 2, showers: 1 }]],
  [false, [{}, { water: true }, { water: true, showers: false }]],
])('cards take one answer each (as numbers: %s)', async (answerAsAmenityResponse, reports) => {
  const onAmenityChange = jest.fn();
  renderKit(<AmenitySelection {...{ questions, onAmenityChange, answerAsAmenityResponse }} />);
  fireEvent.click(screen.getByLabelText('Yes'));
  // Pressed while the water card is still leaving, so it must not count; water stays a yes in
  // every report.
  fireEvent.click(screen.getByLabelText('No'));
  await waitFor(() => expect(screen.queryByText('Any water?')).toBeNull());
  fireEvent.click(screen.getByText('Unsure'));
  await waitFor(() => expect(screen.queryByText('Any toilets?')).toBeNull());
  fireEvent.click(screen.getByLabelText('No'));
  await screen.findByText('Save your review to continue.');
  expect(onAmenityChange.mock.calls).toEqual(reports.map((report) => [report]));
});
