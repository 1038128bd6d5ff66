import type { KeyboardEvent } from 'react';
import type { SegmentedControlProps } from './types';

const steps: Record<string, -1 | 1 | undefined> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
};

/** Looks like the phone's own control; for keyboard and screen reader it is a group of radio buttons. */
export function SegmentedControl({
  segments,
  selectedIndex,
  onChange,
  accessibilityLabel,
  testID,
  fontStyle,
  style,
}: SegmentedControlProps) {
  const onKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    const step = steps[event.key];
    if (!step || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    const index = (selectedIndex + step + segments.length) % segments.length;
    (event.currentTarget.children[index] as HTMLElement).focus();
    onChange(index);
  };
  return (
    <div
      role="radiogroup"
      aria-label={accessibilityLabel}
      data-testid={testID}
      onKeyDown={onKeyDown}
      style={{ ...track, ...(style as object) }}
    >
      {segments.map((segment, index) => {
        const isSelected = index === selectedIndex;
        return (
          // biome-ignore lint/a11y/useSemanticElements: the browser would draw its own circle
          <button
            key={segment}
            type="button"
            role="radio"
            aria-checked={isSelected}
            tabIndex={isSelected ? 0 : -1}
            onClick={() => isSelected || onChange(index)}
            style={{ ...button, ...fontStyle, ...(isSelected && thumb) }}
          >
            {segment}
          </button>
        );
      })}
    </div>
  );
}

const track = {
  display: 'flex',
  boxSizing: 'border-box',
  padding: 2,
  height: 32,
  borderRadius: 9,
  backgroundColor: '#EEEEF0',
} as const;

const button = {
  flex: 1,
  minWidth: 0,
  padding: 0,
  border: 'none',
  borderRadius: 7,
  backgroundColor: 'transparent',
  cursor: 'pointer',
  transition: 'background-color 0.2s',
} as const;

const thumb = { backgroundColor: 'white', boxShadow: '0 1px 3px rgba(0, 0, 0, 0.22)' } as const;
