import type { PickedFile } from './types';

/** Pixels. */
const LONGEST_SIDE = 3000;

/** Some browsers load nothing of a video that they don't play, and don't say so. */
const LONGEST_LOADING_MS = 15_000;

const listenOnce = (target: EventTarget, success: string) =>
  new Promise<void>((resolve, reject) => {
    const fail = () => reject(new Error('The file can’t be read'));
    target.addEventListener(success, () => resolve(), { once: true });
    target.addEventListener('error', fail, { once: true });
    setTimeout(fail, LONGEST_LOADING_MS);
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

/** The size of a video, and how long it is. Nothing when the browser can't read the file. */
export async function measureVideo(path: string): Promise<Partial<PickedFile>> {
  try {
    const video = await loadVideo(path, 'loadedmetadata');
    const duration = Math.round(video.duration * 1000);
    return { width: video.videoWidth, height: video.videoHeight, duration };
  } catch {
    return {};
  }
}

/** Draws a picture anew, no larger than any screen needs it, and gives its address. */
async function drawJpeg(picture: CanvasImageSource, size: { width: number; height: number }) {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(size.width, size.height));
  const width = Math.round(size.width * scale);
  const height = Math.round(size.height * scale);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (context) {
    // What a picture leaves open would be black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
    context.imageSmoothingQuality = 'high';
    context.drawImage(picture, 0, 0, width, height);
  }
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.85));
  if (!blob) throw new Error('The picture can’t be drawn');
  return { path: URL.createObjectURL(blob), width, height };
}

export async function drawStill(videoPath: string): Promise<string> {
  const video = await loadVideo(videoPath, 'loadeddata');
  return (await drawJpeg(video, { width: video.videoWidth, height: video.videoHeight })).path;
}

/** A photo without what its file tells beside the picture, such as the place where it was taken. */
export async function redrawPhoto(file: Blob): Promise<PickedFile> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  try {
    await image.decode();
    const size = { width: image.naturalWidth, height: image.naturalHeight };
    return { ...(await drawJpeg(image, size)), mime: 'image/jpeg' };
  } finally {
    URL.revokeObjectURL(image.src);
  }
}
