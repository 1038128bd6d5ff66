export interface PickedFile {
  path: string;
  /** Empty when the platform does not know it. */
  mime: string;
  width?: number;
  height?: number;
}

export interface PlatformMediaPicker {
  /** Opens the photo library for one photo. Gives nothing when the user cancels. */
  pickPhoto(): Promise<PickedFile | undefined>;
}
