/** Also 0 and false: nothing that was entered reads so. */
export const isBlank = (value: unknown) => !value;

/** A section without rows is both: nothing to show, and nothing missing. */
export const getSummary = (displayValues: unknown[]) => ({
  isEmpty: displayValues.every(isBlank),
  isComplete: !displayValues.some(isBlank),
});
