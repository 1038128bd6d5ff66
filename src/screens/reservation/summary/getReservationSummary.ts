import type { FormFieldConfig } from '@/components/form/FormFieldConfig';
import { getPath } from '@/components/form/paths';
import { validate } from '@/components/form/validation/validate';
import type { Reservation } from '@/store/models/resources';
import { formatPhoneNumber } from '@/utils/format';
import { formatStay } from '../formatDay';

export interface SummaryRow {
  id?: string;
  label?: string;
  value?: string;
}

export interface SummarySection {
  id: string;
  label?: string;
  children: SummaryRow[];
}

type SomeReservation = Partial<Reservation>;
type Node = FormFieldConfig | FormFieldConfig[] | undefined;

const DAY = 'MM/dd/yyyy';

const toText = (value: unknown) => (value ? String(value) : undefined);

function getText({ type, options }: FormFieldConfig, value: unknown): string | undefined {
  if (type === 'phone') return formatPhoneNumber(String(value));
  if (!Array.isArray(options)) return String(value);
  return toText(options.find((option) => option.value === value)?.name);
}

function getRows(field: FormFieldConfig, reservation: SomeReservation): SummaryRow[] {
  const { type, name: id, label, children } = field;
  if (type === 'group' && children) return flattenFields(children, reservation);
  if (type === 'date') {
    const value = formatStay(reservation.startDate, reservation.endDate, DAY);
    return value ? [{ id, label, value }] : [];
  }
  if (type === 'accommodation') {
    const { name, description } = reservation.campgroundAccommodationInfo ?? {};
    return name ? [{ id, label: name, value: description }] : [];
  }
  const value = getPath(reservation, id);
  if (!value) return [];
  const fixed = toText(field.value);
  return [{ id, label, value: getText(field, value) }, ...(fixed ? [{ id, label, value: fixed }] : [])];
}

/** The fields of a tree in their order, with what the reservation holds for them. */
export function flattenFields(node: Node, reservation: SomeReservation): SummaryRow[] {
  if (Array.isArray(node)) return node.flatMap((field) => getRows(field, reservation));
  return node?.type === 'group' ? flattenFields(node.children, reservation) : [];
}

function getSections(step: FormFieldConfig, reservation: SomeReservation): SummarySection[] {
  const { name, label, children, dependsOn } = step;
  if (name === 'payment' || !children || (dependsOn && validate(reservation, dependsOn))) return [];
  if (!children.some(({ type }) => type === 'group'))
    return [{ id: name, label, children: flattenFields(step, reservation) }];
  return children.map((child) => ({
    id: child.name,
    label: child.label,
    children: flattenFields(child.children, reservation),
  }));
}

/** What was entered, in the groups in which the server asked for it. */
export function getReservationSummary(reservation: SomeReservation): SummarySection[] {
  const steps = (reservation.informationFields ?? []) as FormFieldConfig[];
  const campground = { value: reservation.campgroundInfo?.name };
  return [
    { id: 'campground', label: 'Campground', children: [campground] },
    ...steps.flatMap((step) => getSections(step, reservation)),
  ];
}
