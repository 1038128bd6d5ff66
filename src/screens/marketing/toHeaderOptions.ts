import type { MarketingHeader } from '@/marketing/types';
import { type HeaderOptions, HeaderTypes } from '@/navigation/headers/types';
import { isDictionary } from '@/utils/guards';

const types: unknown[] = Object.values(HeaderTypes);

/** What a document may say of its header. Without one nothing lies over the page. */
export function toHeaderOptions(header: MarketingHeader | undefined): HeaderOptions {
  if (!isDictionary(header)) return { isEmpty: true };
  const { type, title, hideShadow, leftBack, rightClose } = header;
  return {
    type: types.includes(type) ? (type as HeaderOptions['type']) : undefined,
    title: typeof title === 'string' ? title : undefined,
    hideShadow: Boolean(hideShadow),
    leftBack: Boolean(leftBack),
    rightClose: Boolean(rightClose),
  };
}
