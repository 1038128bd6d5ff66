import { useEffect, useRef, useState } from 'react';
import { LINK_MESSAGE, linkReporter } from './linkReporter';
import type { WebPageProps } from './types';

// Without "allow-same-origin" the page runs in an origin of its own: no script of it reaches the app's data.
const SANDBOX = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/** The browser's half of the web view: a frame that is shut off from the app. */
export function WebPage({ source, onShouldStartLoadWithRequest, testID }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [followed, setFollowed] = useState<string>();
  const mayLoad = useRef(onShouldStartLoadWithRequest);
  const uri = 'uri' in source ? source.uri : undefined;
  const [allowed, setAllowed] = useState<string>();

  useEffect(() => {
    mayLoad.current = onShouldStartLoadWithRequest;
  });

  useEffect(() => {
    setFollowed(undefined);
    if (uri && isWebAddress(uri) && mayLoad.current?.({ url: uri }) !== false) setAllowed(uri);
  }, [uri]);

  useEffect(() => {
    const onMessage = ({ source: sender, data }: MessageEvent) => {
      const url: unknown = data?.[LINK_MESSAGE];
      if (sender !== frame.current?.contentWindow || typeof url !== 'string') return;
      if (mayLoad.current?.({ url }) !== false && isWebAddress(url)) setFollowed(url);
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  }, []);

  const address = followed ?? (uri && allowed);
  const page =
    address || 'uri' in source
      ? { src: address }
      : { srcDoc: `${source.html}<script>${linkReporter}</script>` };
  return (
    <iframe
      ref={frame}
      key={address ?? 'document'}
      title="Web page"
      data-testid={testID}
      sandbox={SANDBOX}
      referrerPolicy="no-referrer"
      style={{ flex: 1, width: '100%', border: 0 }}
      {...page}
    />
  );
}
