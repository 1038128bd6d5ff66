export interface PickedFile {
  path: string;
  /** Where the path doesn't tell the kind of file. */
  name?: string;
  /** Empty when the platform does not know it. */
  mime: string;
  /** Pixels. */
  width?: number;
  height?: number;
  /** Milliseconds, of a video. */
  duration?: number;
}

export interface CameraOptions {
  mediaType: 'any' | 'photo';
  /** Called when there are files, which take a while to be ready. Some pickers never tell that they were closed. */
  onChosen?(): void;
}

export interface LibraryOptions extends CameraOptions {
  /** How many files may be chosen. */
  limit: number;
  /** Called when more were chosen than are taken. Pickers that hold to the limit themselves don't need it. */
  onTooMany?(): void;
  /** 0 to 1, of photos. */
  quality: number;
}

/** Gives nothing when the user cancels or the camera doesn't open. */
export interface PlatformMediaPicker {
  openLibrary(options: LibraryOptions): Promise<PickedFile[] | undefined>;
  openCamera(options: CameraOptions): Promise<PickedFile[] | undefined>;
  /** Makes a picture of a video's beginning and gives its path. */
  createStill(videoPath: string): Promise<string>;
}
