/*
 * Walks a list of field handles until one can be measured against the container, then scrolls
 * there, leaving a margin above. A field measured at y 300 is scrolled to 250.
 */
import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import type { FieldHandle, Measurable } from './types';

const spaceAbove = 50;

/**
 * A handle without an element is itself the view; otherwise the element is either a ref to unwrap
 * or the view.
 */
function getView(handle: FieldHandle | undefined): Partial<Measurable> | null | undefined {
  if (!handle || !('element' in handle)) return handle as Partial<Measurable> | undefined;
  const { element } = handle;
  return element && 'current' in element ? (element.current as Partial<Measurable> | null) : element;
}

/** Scrolls to the first of the fields that can be measured. */
export function scrollToField(
  handles: (FieldHandle | undefined)[],
  scrollView: RefObject<ScrollView | null> | undefined,
  container: RefObject<View | null> | undefined,
): void {
  const [handle, ...others] = handles;
  if (!handles.length || !scrollView?.current || !container?.current) return;
  const tryNext = () => scrollToField(others, scrollView, container);
  const view = getView(handle);
  const scroll = (_x: number, y: number) => scrollView.current?.scrollTo({ x: 0, y: y - spaceAbove });
  // Both a missing measureLayout and a failed measurement move on to the next handle.
  if (view?.measureLayout) view.measureLayout(container.current as never, scroll, tryNext);
  else tryNext();
}
