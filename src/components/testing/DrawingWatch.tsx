import { Profiler, type PropsWithChildren } from 'react';

interface Fiber {
  type: unknown;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  stateNode: { current: Fiber };
}

const PERFORMED_WORK = 1;
let drawn: string[] = [];

function getName(type: unknown): string | undefined {
  if (typeof type === 'function') return (type as { displayName?: string }).displayName ?? type.name;
  const inner = type as { type?: unknown; render?: unknown } | null;
  return inner && typeof inner === 'object' ? getName(inner.type ?? inner.render) : undefined;
}

function note(fiber: Fiber) {
  const name = getName(fiber.type);
  if (name && fiber.flags & PERFORMED_WORK) drawn.push(name);
  // What React has not looked into keeps the very same children.
  if (fiber.alternate?.child === fiber.child) return;
  for (let child = fiber.child; child; child = child.sibling) note(child);
}

function noteDrawing() {
  for (const element of document.querySelectorAll('body > div')) {
    const key = Object.keys(element).find((name) => name.startsWith('__reactContainer$'));
    if (key) note((element as unknown as Record<string, Fiber>)[key].stateNode.current);
  }
}

/** Wrap what is rendered in this, then ask `getDrawnComponents`. */
export const DrawingWatch = ({ children }: PropsWithChildren) => (
  <Profiler id="drawing" onRender={noteDrawing}>
    {children}
  </Profiler>
);

/** The names of the components that were drawn during the action, each as often as it was. */
export function getDrawnComponents(action: () => void): string[] {
  drawn = [];
  action();
  return drawn;
}
