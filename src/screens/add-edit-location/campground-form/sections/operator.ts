/*
 * Defines the section that asks who runs the campground, as a radio list filled from the store.
 */
import { selectOperators } from '@/store/models/selectors';
import type { RootState } from '@/store/types';
import type { SectionConfig } from './SectionConfig';

/**
 * Shared so that the selector returns the same object each time; a new `{}` per call would look
 * like a change to whoever compares by reference.
 */
const noOperators = {};

/** While they are not loaded there is still "Unknown" to choose. */
const selectOffered = (state: RootState) => selectOperators(state) ?? noOperators;

export const operator: SectionConfig = {
  id: 'operator',
  summary: {
    title: 'Operator',
    placeholder: 'A campground can be privately owned or run by a local, state, or federal authority. ',
    content: [
      {
        label: 'Operator',
        // Yields a reference to a model, not a text, even while no operator is chosen.
        accessor: ({ operatorId }) => ({ id: operatorId, modelType: 'operators', displayAccessor: 'name' }),
      },
    ],
  },
  formConfig: {
    name: 'operator',
    type: 'group',
    label: 'Operator',
    children: [
      {
        name: 'operatorId',
        type: 'radio',
        showBorder: true,
        addedOptions: [{ label: 'Unknown', value: '0' }],
        options: { selector: selectOffered, labelAccessor: 'name', valueAccessor: 'id' },
      },
    ],
  },
};
