/** Phones leave a covered screen as it is. */
export function keepCoveredLayouts() {}

/** Forms do it as the keyboard comes up. */
export function scrollToFocused() {}

export function showFocusedWhole() {}
