/*
 * Draws an icon in the document's size and tint, or nothing without settings.
 */
import { type ColorToken, Icon, type IconKey, scaleParser } from '@/components';
import type { TemplateProps } from './TemplateProps';

interface Config {
  icon: IconKey;
  size: number | string;
  tintColor: ColorToken;
}

/**
 * A size written as text goes through `scaleParser`; a number is used as it stands.
 */
export function MarketingIcon({ config, style }: TemplateProps<Config>) {
  if (!config) return null;
  const { icon, size, tintColor } = config;
  return (
    <Icon
      icon={icon}
      tintColor={tintColor}
      size={typeof size === 'string' ? scaleParser(size) : size}
      containerStyle={style}
    />
  );
}
