import type { LocationModel } from '../LocationRecord';

interface Props {
  /** The place that is edited. A new one is known from the wizard. */
  edit?: boolean;
  location?: LocationModel;
}

/** The sections of the details form that fit the kind of place. */
export function DetailsFormSections(_props: Props) {
  return null;
}
