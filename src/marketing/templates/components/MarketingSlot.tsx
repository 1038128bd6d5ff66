/*
 * Passes the document's settings on, unchecked, to the host's `InlineSlot`.
 */
import { hostParts } from '../hostParts';
import type { TemplateProps } from './TemplateProps';

export const MarketingSlot = ({ config }: TemplateProps) => <hostParts.InlineSlot config={config} />;
