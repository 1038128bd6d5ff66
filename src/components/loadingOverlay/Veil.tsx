import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { Animated, Keyboard, Modal, StyleSheet } from 'react-native';
import { isIos } from '@/utils/platform';

let raised: ReadonlyMap<string, ReactNode> = new Map();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

function change(apply: (next: Map<string, ReactNode>) => void) {
  const next = new Map(raised);
  apply(next);
  raised = next;
  for (const listener of listeners) listener();
}

function Raised({ children }: { children: ReactNode }) {
  const id = useId();
  useLayoutEffect(() => {
    Keyboard.dismiss();
    change((next) => next.set(id, children));
    return () => change((next) => next.delete(id));
  }, [id, children]);
  return null;
}

/**
 * Covers the whole screen while something is under way. On iOS it is no native modal: one that closes while something
 * else opens or closes can stay there, unseen, and take every touch.
 */
export const Veil = ({ children }: { children: ReactNode }) =>
  isIos ? (
    <Raised>{children}</Raised>
  ) : (
    <Modal transparent statusBarTranslucent animationType="fade">
      {children}
    </Modal>
  );

function Fading({ children }: { children: ReactNode }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(
    () => Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true }).start(),
    [opacity],
  );
  return (
    <Animated.View accessibilityViewIsModal style={[StyleSheet.absoluteFill, { opacity }]}>
      {children}
    </Animated.View>
  );
}

/**
 * Where iOS shows the veil: in front of the app, and of the modal stack, which covers the app. Each step of a wizard raises
 * its own; only the last is drawn, since one is dark enough.
 */
export function Veils() {
  const veil = [...useSyncExternalStore(subscribe, () => raised).values()].at(-1);
  return veil && <Fading>{veil}</Fading>;
}
