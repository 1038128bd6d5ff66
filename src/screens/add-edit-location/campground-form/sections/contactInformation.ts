/*
 * Defines the section for a campground's website, phone numbers, reservation link and email. The
 * summary rows read the same ids that the fields write, and the validations are keyed by them too,
 * so an id has to be renamed in all three places.
 */
import { formatPhoneNumber } from '@/utils/format';
import { valueRow } from './accessors';
import type { SectionConfig, SummaryRow } from './SectionConfig';
import { CONTACT_INFO_VALIDATIONS } from './validations';

/**
 * Formats the number for the summary only; the stored value stays as entered. The cast checks
 * nothing, and a number not yet entered is passed on as undefined.
 */
const phoneRow = (label: string, id: string): SummaryRow => ({
  label,
  accessor: (values) => formatPhoneNumber(values[id] as string | undefined),
});

export const contactInformation: SectionConfig = {
  id: 'contactInformation',
  summary: {
    title: 'Contact Information',
    placeholder: 'Now we’ll gather the best ways to get in touch with this campground.',
    content: [
      valueRow('Website', 'website'),
      phoneRow('Reservation Phone', 'reservationPhoneNumber'),
      valueRow('Reservation URL', 'reservationUrl'),
      phoneRow('Information Phone', 'phoneNumber'),
      valueRow('Email', 'email'),
    ],
  },
  formConfig: {
    name: 'contactInformation',
    type: 'group',
    label: 'Contact Information',
    constraints: CONTACT_INFO_VALIDATIONS,
    children: [
      {
        name: 'contact',
        type: 'group',
        children: [
          { name: 'website', type: 'string', label: 'Website' },
          { name: 'reservationPhoneNumber', type: 'phone', label: 'Reservation Phone Number' },
          { name: 'reservationUrl', type: 'string', label: 'Reservation URL' },
          { name: 'phoneNumber', type: 'phone', label: 'Information Phone Number' },
          { name: 'email', type: 'email', label: 'Email' },
        ],
      },
    ],
  },
};
