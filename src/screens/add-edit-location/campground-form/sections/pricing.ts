/*
 * Defines the section for free camping and the price range. One ranged slider edits both prices,
 * `priceLow` under its own name and `priceHigh` through `highName`.
 */
import { toYesNo } from './accessors';
import type { SectionConfig, SummaryRow } from './SectionConfig';

/**
 * A price of 8 reads "$8". The row stays empty when the price is missing or 0, and also when
 * camping is free, even if prices from before are still among the values.
 */
const priceRow = (label: string, id: string): SummaryRow => ({
  label,
  accessor: (values) => (values.free !== true && values[id] ? `$${values[id]}` : undefined),
});

export const pricing: SectionConfig = {
  id: 'pricing',
  summary: {
    title: 'Pricing',
    placeholder: 'The cost of a stay can vary by campsite. Add a price range for this campground.',
    content: [
      { label: 'Free Camping', accessor: ({ free }) => toYesNo(free) },
      priceRow('Min Price', 'priceLow'),
      priceRow('Max Price', 'priceHigh'),
    ],
  },
  formConfig: {
    name: 'pricing',
    type: 'group',
    label: 'Pricing',
    children: [
      { name: 'free', type: 'switch', label: 'The campground has free camping' },
      {
        name: 'priceLow',
        type: 'rangedSlider',
        label: 'Min Price',
        highName: 'priceHigh',
        highLabel: 'Max Price',
        inactiveName: 'free',
        min: 0,
        max: 120,
        step: 1,
        initValue: 8,
        initHighValue: 50,
        prefix: '$',
        lowOpacityDependsOn: true,
        dependsOn: { free: { exclusion: [true] } },
      },
    ],
  },
};
