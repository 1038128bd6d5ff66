import { files } from '.';

export const persistDirectory = files.documentDirectory.replace('files', 'persist');
