import { files } from '@/platform/files';
import { persistDirectory } from '@/platform/files/persistDirectory';
import { isAndroid } from '@/utils/platform';

export const DOCUMENT_DIR = files.documentDirectory;
export const LIBRARY_DIR = files.libraryDirectory;

/** What Android keeps under keys. The journal of the saved store lies among the documents. */
export const PERSIST_DIR = persistDirectory;

/** Also the place where the SQLite engine looks for a database that is opened by its bare name. */
export const DOWNLOAD_DIR = isAndroid
  ? DOCUMENT_DIR.replace('files', 'databases')
  : `${LIBRARY_DIR}/LocalDatabase`;

export const DB_NAME = 'cairnly.db3';
export const LOCAL_DB_PATH = `${DOWNLOAD_DIR}/${DB_NAME}`;
export const COMPRESSED_PATH = `${DOWNLOAD_DIR}/${DB_NAME}.zip`;
export const TMP_LOCAL_DB_DIR = `${DOWNLOAD_DIR}/tmp`;
export const TMP_LOCAL_DB_PATH = `${TMP_LOCAL_DB_DIR}/${DB_NAME}`;
export const BACKUP_DB_DIR = `${DOWNLOAD_DIR}/backup`;
export const BACKUP_DB_PATH = `${BACKUP_DB_DIR}/${DB_NAME}`;

export const KV_FILE_NAME = 'cairnly';
export const KV_PATH = `${DOCUMENT_DIR}/${KV_FILE_NAME}`;

/** A media item whose path contains this name is a local copy that waits for its upload. */
export const UPLOAD_PATH = 'uploads';
export const UPLOAD_DIRECTORY = `${DOCUMENT_DIR}/${UPLOAD_PATH}`;

/** Marks an avatar that lies in the file-storage service. */
export const FIREBASE_STORAGE = 'firebase_store';
