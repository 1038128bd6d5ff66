type Listener = (isFocused: boolean) => void;

const listeners = new Set<Listener>();

/** The kit's text fields report their focus here: with a hardware keyboard no keyboard event tells of typing. */
export const inputFocus = {
  report(isFocused: boolean) {
    for (const listener of listeners) listener(isFocused);
  },
  subscribe(listener: Listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
