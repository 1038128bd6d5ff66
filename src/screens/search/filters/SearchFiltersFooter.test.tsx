import { act, fireEvent, screen } from '@testing-library/react';
import { useContext } from 'react';
import { Form } from '@/components/form/Form';
import { FormContext } from '@/components/form/FormContext';
import type { FormContextValue } from '@/components/form/types';
import { renderKit } from '@/components/testing/renderKit';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { getSearchCount } from '@/map/search/getSearchCount';
import { onMapUpdate } from '@/map/view/mapCommands';
import { selectSearchCountIsLoading } from '@/store/ui/uiSelectors';
import { SearchFiltersFooter } from './SearchFiltersFooter';

jest.mock('@/map/search/getSearchCount');

const counts: { filters: SearchFilters; answer(count: number): Promise<void> }[] = [];
beforeEach(() => {
  counts.length = 0;
  jest.mocked(getSearchCount).mockImplementation((filters = {}) => () => {
    let resolve: (count: number) => void;
    const answer = (count: number) => act(async () => resolve(count));
    counts.push({ filters, answer });
    return new Promise((done) => {
      resolve = done;
    });
  });
});

const form = {} as FormContextValue;
function Spy() {
  Object.assign(form, useContext(FormContext));
  return null;
}

function show(initialValues: SearchFilters, formId?: string) {
  const onSubmit = jest.fn();
  const { store } = renderKit(
    <Form disableHeader initialValues={initialValues} onSubmit={onSubmit}>
      <SearchFiltersFooter formId={formId} />
      <Spy />
    </Form>,
  );
  return { store, onSubmit };
}

test('the button tells the newest count', async () => {
  const { store, onSubmit } = show({ rating: '4' });
  act(() => form.setValue('rating', '5'));
  expect(counts.map(({ filters }) => filters)).toEqual([{ rating: '4' }, { rating: '5' }]);
  await counts[1].answer(1);
  await counts[0].answer(80);
  expect(selectSearchCountIsLoading(store.getState() as never)).toBe(false);
  fireEvent.click(screen.getByText('View 1 Result'));
  expect(onSubmit).toHaveBeenCalledWith({ rating: '5' });
});

test('the visible area joins a form that nothing else limits, and is counted once', async () => {
  const { store } = show({});
  expect(screen.getByText('View 0 Results')).toBeTruthy();
  expect(counts).toEqual([]);
  const visibleBounds: [[number, number], [number, number]] = [
    [-109, 39],
    [-110, 38],
  ];
  act(() => {
    store.dispatch(onMapUpdate({ visibleBounds }) as never);
  });
  act(() => form.setValues({ rating: '4', drive_time: 'any' }));
  expect(counts.map(({ filters }) => filters)).toEqual([{ rating: '4', bbox: '-110,38,-109,39' }]);
  expect(form.values.bbox).toBe('-110,38,-109,39');
});

test('a drive time needs a place to start from', async () => {
  const { onSubmit } = show({ drive_time: 'any' }, 'drive_time_drawer');
  expect(screen.queryByText('Clear')).toBeNull();
  await act(async () => fireEvent.click(screen.getByText('Enter Location')));
  expect(onSubmit).not.toHaveBeenCalled();
});
