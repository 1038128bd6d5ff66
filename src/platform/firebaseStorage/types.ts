export interface StoredFileMetadata {
  fullPath: string;
  name: string;
  size?: number;
  contentType?: string | null;
  customMetadata?: Record<string, string>;
}

export interface PutFileResult {
  metadata: StoredFileMetadata;
}

export interface FirebaseStorage {
  /** Puts a local file at a path of the default bucket ("media/one.jpg"). */
  putFile(
    localPath: string,
    storagePath: string,
    customMetadata?: Record<string, string>,
  ): Promise<PutFileResult>;
}
