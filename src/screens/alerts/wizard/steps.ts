/** The steps of the wizard in their order. */
export const quarvelAlertStepNames = [
  'QuarvelAlertsSelectLocation',
  'QuarvelAlertsSelectCampgrounds',
  'QuarvelAlertsPickArrivalDate',
  'QuarvelAlertsNumberNights',
  'QuarvelAlertsAddPhoneNumber',
  'QuarvelAlertsConfirmation',
  'QuarvelAlertsCongrats',
] as const;

export type StepName = (typeof quarvelAlertStepNames)[number];

export interface StepProps {
  stepCurrent: number;
  stepTotal: number;
}

/** The last one only congratulates, and has no number. */
export const stepTotal = quarvelAlertStepNames.length - 1;
