import type { PickedFile } from './types';

const listenOnce = (target: EventTarget, success: string) =>
  new Promise<void>((resolve, reject) => {
    target.addEventListener(success, () => resolve(), { once: true });
    target.addEventListener('error', () => reject(new Error('The file can’t be read')), { once: true });
  });

async function loadVideo(path: string, event: string) {
  const video = Object.assign(document.createElement('video'), {
    muted: true,
    playsInline: true,
    preload: 'auto',
  });
  const loaded = listenOnce(video, event);
  video.src = path;
  await loaded;
  return video;
}

/** The size of a photo or video, and how long a video is. Nothing when the browser can't read the file. */
export async function measureFile(path: string, mime: string): Promise<Partial<PickedFile>> {
  try {
    if (mime.startsWith('video')) {
      const video = await loadVideo(path, 'loadedmetadata');
      const duration = Math.round(video.duration * 1000);
      return { width: video.videoWidth, height: video.videoHeight, duration };
    }
    const image = new Image();
    image.src = path;
    await image.decode();
    return { width: image.naturalWidth, height: image.naturalHeight };
  } catch {
    return {};
  }
}

export async function drawStill(videoPath: string): Promise<string> {
  const video = await loadVideo(videoPath, 'loadeddata');
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const still = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.8));
  if (!still) throw new Error('The video has no picture');
  return URL.createObjectURL(still);
}
