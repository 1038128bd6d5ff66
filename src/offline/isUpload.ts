import { UPLOAD_DIRECTORY } from '@/services/paths';

/** Whether an address names a file that waits for its upload. */
export const isUpload = (url?: string | null) => Boolean(url?.includes(UPLOAD_DIRECTORY));
