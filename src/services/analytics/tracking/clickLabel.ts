import { Children, isValidElement, type ReactNode } from 'react';

interface LabelledProps {
  children?: ReactNode;
  label?: unknown;
  config?: unknown;
  icon?: unknown;
  'aria-hidden'?: boolean;
}

const iconTypes = new Set<unknown>();

/** The kit lies above this file, so its icon component makes itself known. */
export const registerIconType = (type: unknown) => {
  iconTypes.add(type);
};

const asText = (value: unknown): string[] =>
  (typeof value === 'string' && value) || typeof value === 'number' ? [String(value)] : [];

function ownTexts(type: unknown, { icon, label, config }: LabelledProps): string[] {
  if (iconTypes.has(type)) return icon ? [`[${icon}]`] : [];
  if (label) return asText(label);
  return config && typeof config === 'object' ? asText((config as { text?: unknown }).text) : [];
}

function collectTexts(children: ReactNode): string[] {
  return Children.toArray(children).flatMap((child) => {
    if (!isValidElement<LabelledProps>(child)) return asText(child);
    // The glyph of an icon is a letter only to its font.
    if (child.props['aria-hidden']) return [];
    const inner = typeof child.props.children === 'function' ? null : child.props.children;
    return [...ownTexts(child.type, child.props), ...collectTexts(inner)];
  });
}

/** Names a pressed control by the texts and icons that it shows. */
export const getClickLabel = (children: ReactNode): string => collectTexts(children).join(' ');
