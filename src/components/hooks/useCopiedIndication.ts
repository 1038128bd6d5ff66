import { useCallback, useEffect, useState } from 'react';
import { clipboard } from '@/platform/clipboard';

const SHOWN_MS = 3000;

/** What a copy button shows while its text has just been copied. */
export const copiedConfig = { icon: 'check', label: 'Copied to clipboard!' } as const;

export function useCopiedIndication() {
  const [copied, setCopied] = useState(false);

  useEffect(() => {
    if (!copied) return undefined;
    const timer = setTimeout(setCopied, SHOWN_MS, false);
    return () => clearTimeout(timer);
  }, [copied]);

  const copy = useCallback(async (text: string) => {
    try {
      await clipboard.setText(text);
      setCopied(true);
    } catch {
      // Nothing was copied, so nothing says so.
    }
  }, []);

  return { copy, copied, copiedConfig };
}
