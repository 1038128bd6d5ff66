import { type IconKey, isQuarvelIcon } from '@/components/icon';

/** The icon set names the plain glyph of a tab with the ending "Active". */
export function getTabIconKey(icon: IconKey, focused: boolean): IconKey {
  if (icon === 'search') return focused ? 'search' : 'searchInactive';
  const plain = `${icon}Active`;
  return !focused && isQuarvelIcon(plain) ? plain : icon;
}
