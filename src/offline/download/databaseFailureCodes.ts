import { QuarvelError } from '@/utils/errors';

/** Why a download failed. Only analytics sees them. */
export const databaseFailureCodes = {
  notFound: 'database_not_found',
  couldNotOpen: 'database_failed_to_open',
  corrupted: 'database_download_corrupted',
  missingUrl: 'database_missing_signed_url',
  downloadFailed: 'database_download_caught',
  zipFailed: 'database_download_zip_failed',
  unzipFailed: 'database_unzip_failed',
  tempFileNotFound: 'database_temp_not_found',
};

export const failure = (name: keyof typeof databaseFailureCodes) =>
  new QuarvelError(databaseFailureCodes[name]);
