import { getStorage, putFile, ref } from '@react-native-firebase/storage';
import type { FirebaseStorage } from './types';

export const firebaseStorage: FirebaseStorage = {
  async putFile(localPath, storagePath, customMetadata) {
    const task = putFile(ref(getStorage(), storagePath), localPath, customMetadata && { customMetadata });
    await task;
    return { metadata: { ...task.snapshot.metadata } };
  },
};
