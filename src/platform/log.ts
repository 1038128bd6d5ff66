import { buildSettings } from '@/utils/buildSettings';
import { safeCopy } from '@/utils/safeCopy';

/** One call to an outside service that the browser cannot make. */
export interface PlatformLogEntry {
  service: string;
  call: string;
  args: unknown[];
  at: number;
}

const MAX_ENTRIES = 1000;
let entries: PlatformLogEntry[] = [];

/** Tests and the developer menu read here what phones would have told the outside services. */
export const platformLog = {
  record(service: string, call: string, args: unknown[] = []) {
    // A copy, because callers go on changing what they passed.
    entries.push({ service, call, args: safeCopy(args), at: Date.now() });
    if (entries.length > MAX_ENTRIES) entries = entries.slice(-MAX_ENTRIES / 2);
  },
  entries(service?: string): PlatformLogEntry[] {
    return service ? entries.filter((entry) => entry.service === service) : [...entries];
  },
  clear() {
    entries = [];
  },
};

if (buildSettings.ENV !== 'prod') {
  (globalThis as { __platformLog?: typeof platformLog }).__platformLog = platformLog;
}
