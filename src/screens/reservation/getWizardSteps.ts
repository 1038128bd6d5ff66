import type { FormFieldConfig } from '@/components/form/FormFieldConfig';
import type { Reservation } from '@/store/models/resources';

/** The card is entered at the checkout, so the step for it is left out. */
export function getWizardSteps(reservation?: Pick<Reservation, 'informationFields'>): FormFieldConfig[] {
  const fields = (reservation?.informationFields ?? []) as FormFieldConfig[];
  const paymentIndex = fields.findIndex(({ name }) => name === 'paymentInfo');
  return fields.filter((_, index) => index !== paymentIndex);
}
