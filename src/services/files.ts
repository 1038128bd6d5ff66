import { type FileEntry, files } from '@/platform/files';
import { AnalyticsService } from './analytics/AnalyticsService';

/** Runs a file operation; a failure is reported and answered with the neutral value. */
async function guarded<T>(
  failure: string,
  params: Record<string, string>,
  neutral: T,
  work: () => Promise<T>,
): Promise<T> {
  try {
    return await work();
  } catch (error) {
    AnalyticsService.exception(failure, error, params, 'debug');
    return neutral;
  }
}

/** The files of a directory, without its sub-directories. */
export const readDir = (path: string): Promise<FileEntry[]> =>
  guarded('read_dir_failed', { path }, [], async () =>
    (await files.exists(path)) ? (await files.list(path)).filter((entry) => !entry.isDirectory) : [],
  );

export const makeDir = (path: string): Promise<boolean> =>
  guarded('make_dir_failed', { path }, false, async () => {
    if (await files.exists(path)) return true;
    await files.makeDirectory(path);
    return files.exists(path);
  });

export const statFile = (path: string): Promise<FileEntry | undefined> =>
  guarded<FileEntry | undefined>('stat_file_failed', { path }, undefined, async () => {
    if (!(await files.exists(path))) return undefined;
    const entry = await files.stat(path);
    return entry.isDirectory ? undefined : entry;
  });

export const deleteFile = (path: string): Promise<void> =>
  guarded('delete_file_failed', { path }, undefined, async () => {
    if (!path) throw new Error('deleteFile path undefined');
    if (await files.exists(path)) await files.remove(path);
  });

export const deleteFiles = (
  dirPath: string,
  shouldDelete: (entry: FileEntry) => boolean = () => true,
): Promise<void> =>
  guarded('delete_files_failed', { dirPath }, undefined, async () => {
    const entries = await readDir(dirPath);
    await Promise.all(entries.filter(shouldDelete).map((entry) => deleteFile(entry.path)));
  });

/** Leaves an empty directory, whatever was there before. */
export async function deleteAllFiles(dirPath: string): Promise<void> {
  await guarded('delete_all_files_failed', { dirPath }, undefined, async () => {
    if (await files.exists(dirPath)) await files.remove(dirPath);
  });
  await makeDir(dirPath);
}

/** Copies files only, and replaces only a file. */
export const copyFile = (srcPath: string, destPath: string): Promise<boolean> =>
  guarded('copy_file_failed', { srcPath, destPath }, false, async () => {
    if (!(await statFile(srcPath))) return false;
    if (await statFile(destPath)) await files.remove(destPath);
    await files.copy(srcPath, destPath);
    return true;
  });

/** Moves files and directories, and replaces whatever is at the destination. */
export const moveFile = (srcPath: string, destPath: string): Promise<boolean> =>
  guarded('move_file_failed', { srcPath, destPath }, false, async () => {
    if (!(await files.exists(srcPath))) return false;
    if (await files.exists(destPath)) await files.remove(destPath);
    await files.move(srcPath, destPath);
    return true;
  });

export const hashFile = (path: string): Promise<string> =>
  guarded('hash_file_failed', { path }, '', async () =>
    (await files.exists(path)) ? files.sha256(path) : '',
  );

export const readFile = <T = unknown>(path: string): Promise<T | Record<string, never>> =>
  guarded<T | Record<string, never>>('read_file_failed', { path }, {}, async () => {
    const text = await files.readText(path);
    return text ? JSON.parse(text) : {};
  });

export const writeFile = (path: string, contents: unknown): Promise<boolean> =>
  guarded('write_file_failed', { path }, false, async () => {
    await files.writeText(path, JSON.stringify(contents));
    return true;
  });

export type { FileEntry };
