import { UPLOAD_DIRECTORY } from '@/services/paths';
import { isAndroid } from '@/utils/platform';

/** Where the file of a photo or video waits for its upload. */
export const buildLocalPath = (fileName: string) =>
  `${isAndroid ? 'file://' : ''}${UPLOAD_DIRECTORY}/${fileName}`;
