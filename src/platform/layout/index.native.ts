/** Phones leave a covered screen as it is. */
export function keepCoveredLayouts() {}

export function showFocusedWhole() {}
