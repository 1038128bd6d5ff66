/** Lets a closing screen, sheet or keyboard finish before the next navigation step. */
export function navigateNext(callback: () => void, delay = 350): void {
  setTimeout(callback, delay);
}
