/** Builds a trip step by step. */
export function TripWizardStack() {
  return null;
}
