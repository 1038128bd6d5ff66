const API_ADDRESS = 'https://www.youtube.com/iframe_api';

interface PlayerOptions {
  videoId: string;
  width: string;
  height: string;
  playerVars: Record<string, number>;
  events: {
    onReady(): void;
    onStateChange(event: { data: number }): void;
    onError(event: { data: number }): void;
  };
}

export interface FrameApi {
  Player: new (element: HTMLElement, options: PlayerOptions) => { playVideo(): void; destroy(): void };
}

type FrameWindow = Window & { YT?: Partial<FrameApi>; onYouTubeIframeAPIReady?(): void };

let loading: Promise<FrameApi> | undefined;

/** The service's own script, which the first video loads. */
export function loadFrameApi(): Promise<FrameApi> {
  loading ??= new Promise<FrameApi>((resolve, reject) => {
    const page = window as FrameWindow;
    page.onYouTubeIframeAPIReady = () => resolve(page.YT as FrameApi);
    const script = Object.assign(document.createElement('script'), { src: API_ADDRESS, async: true });
    script.onerror = () => {
      script.remove();
      loading = undefined;
      reject(new Error('The video player could not be loaded'));
    };
    document.head.append(script);
  });
  return loading;
}
