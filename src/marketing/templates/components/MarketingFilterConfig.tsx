import isMatch from 'lodash/isMatch';
import { useMemo } from 'react';
import { isPlainObject } from '@/utils/objects';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Config {
  /** Part of the renderer's state, such as { params: { open: "true" } }. */
  comparator: object;
  inverse: boolean;
}

/** Shows its children only while the renderer's state matches. */
export function MarketingFilterConfig({ config, children }: TemplateProps<Config>) {
  const { comparator, inverse } = config ?? {};
  const [state] = useRenderer();
  const isMatching = useMemo(
    () => !isPlainObject(comparator) || isMatch(state, comparator),
    [state, comparator],
  );
  return isMatching !== Boolean(inverse) ? children : null;
}
