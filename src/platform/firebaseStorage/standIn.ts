import { buildSettings } from '@/utils/buildSettings';
import { files } from '../files';
import type { FirebaseStorage } from './types';

/** Posts the file to the address of the build setting STORAGE_URL. */
export const firebaseStorage: FirebaseStorage = {
  async putFile(localPath, storagePath, customMetadata) {
    const body = await files.readAsBlob(localPath);
    const [name = '', ...folders] = storagePath.split('/').reverse();
    const query = new URLSearchParams({ ...customMetadata, folder: folders.reverse().join('/'), name });
    const response = await fetch(`${buildSettings.STORAGE_URL}/upload?${query}`, { method: 'POST', body });
    if (!response.ok) throw new Error(`File storage answered ${response.status}`);
    return {
      metadata: {
        fullPath: storagePath,
        name,
        size: body.size,
        contentType: body.type || null,
        customMetadata,
      },
    };
  },
};
