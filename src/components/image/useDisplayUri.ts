import { useEffect, useState } from 'react';
import { files } from '@/platform/files';

const isOwnFile = (address: string | undefined): address is string =>
  Boolean(address) && !/^(https?|blob|data|content):/.test(address as string);

/** The address under which an image view can show a picture, which may be a file of the app's own. */
export function useDisplayUri(address: string | undefined): string | undefined {
  const [found, setFound] = useState<{ address: string; uri: string }>();
  useEffect(() => {
    if (!isOwnFile(address)) return;
    let isLatest = true;
    files.getDisplayUri(address).then(
      (uri) => isLatest && setFound({ address, uri }),
      // A file that has gone has no picture.
      () => undefined,
    );
    return () => {
      isLatest = false;
    };
  }, [address]);
  if (!isOwnFile(address)) return address;
  return found?.address === address ? found.uri : undefined;
}
