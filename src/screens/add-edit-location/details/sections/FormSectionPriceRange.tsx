import { Text } from '@/components';
import { FormCheckbox } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { FormInputPrice } from '@/components/form/fields/FormInputPrice';
import type { LocationMode } from '../../locationTypeOptions';
import { CheckboxRow } from '../CheckboxRow';
import { isEstablished } from '../locationType';
import { Section } from '../Section';

type PriceField = [id: string, label: string];

const guestPrices: PriceField[] = [
  ['unregisteredPrice', 'Price for Unregistered Guests'],
  ['registeredPrice', 'Price for Registered Guests'],
];
const prices: PriceField[] = [
  ['priceLow', 'Price Low'],
  ['priceHigh', 'Price High'],
];
const dailyPrices = prices.map(([id, label]): PriceField => [id, `Daily ${label}`]);

const specialRates = [
  ['weeklyRate', 'Weekly Rate'],
  ['monthlyRate', 'Monthly Rate'],
  ['seasonalDiscount', 'Seasonal Discount'],
];

export const getPriceFields = (locationType: LocationMode) => {
  if (locationType === 'dump') return guestPrices;
  return locationType === 'water' ? prices : dailyPrices;
};

export function FormSectionPriceRange({ locationType }: { locationType: LocationMode }) {
  const fields = getPriceFields(locationType);
  return (
    <Section header="Price Range">
      <FieldColumn>
        {fields.map(([id, label], index) => (
          <FormInputPrice
            key={id}
            id={id}
            label={label}
            placeholder="Enter a price"
            keyboardType="numeric"
            nextInput={fields[index + 1]?.[0]}
          />
        ))}
      </FieldColumn>
      {isEstablished(locationType) ? (
        <>
          <Text.Body marginBottom="medium">
            Does this campground offer special rates? If yes, please check the boxes that apply.
          </Text.Body>
          {specialRates.map(([id, label]) => (
            <FormCheckbox.LeftAligned key={id} id={id}>
              <CheckboxRow>
                <FormCheckbox.Label label={label} />
              </CheckboxRow>
            </FormCheckbox.LeftAligned>
          ))}
        </>
      ) : (
        <FormCheckbox.LeftAligned id="free">
          <CheckboxRow>
            <Text.BodySmall>Free / No Fee</Text.BodySmall>
          </CheckboxRow>
        </FormCheckbox.LeftAligned>
      )}
    </Section>
  );
}
