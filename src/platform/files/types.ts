export interface FileEntry {
  name: string;
  path: string;
  /** Bytes. */
  size: number;
  isDirectory: boolean;
  /** Told by browsers only. */
  modifiedAt?: number;
}

/** Each report redraws something. */
export const PROGRESS_INTERVAL_MS = 500;

export interface DownloadOptions {
  /** The total is 0 when the server does not tell it. */
  onProgress?(received: number, total: number): void;
  signal?: AbortSignal;
}

/** Paths are absolute; the form with "file://" in front is understood as well. Failures are thrown. */
export interface PlatformFiles {
  documentDirectory: string;
  libraryDirectory: string;
  exists(path: string): Promise<boolean>;
  /** Files and directories directly inside the directory. */
  list(path: string): Promise<FileEntry[]>;
  makeDirectory(path: string): Promise<void>;
  stat(path: string): Promise<FileEntry>;
  /** A directory goes with everything in it. */
  remove(path: string): Promise<void>;
  /** The source may also be an address that a picker gave out (in the browser: "blob:…"). */
  copy(from: string, to: string): Promise<void>;
  move(from: string, to: string): Promise<void>;
  /** SHA-256 in lower-case hexadecimal. */
  sha256(path: string): Promise<string>;
  /** Nothing when there is no such file. */
  readText(path: string): Promise<string | undefined>;
  /** Replaces the file as a whole: a crash leaves either the old text or the new one. */
  writeText(path: string, text: string): Promise<void>;
  readAsBlob(path: string): Promise<Blob>;
  /** Fails for every answer but a 2xx one, and then leaves no file. */
  download(url: string, path: string, options?: DownloadOptions): Promise<void>;
  /** Replaces files of the same names. */
  unzip(archivePath: string, directory: string): Promise<void>;
  /** An address under which image and video views can show the file. */
  getDisplayUri(path: string): Promise<string>;
}
