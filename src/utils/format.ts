const BYTE_UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

export function formatBytes(bytes?: number | null, decimals = 2): string {
  if (!bytes || bytes < 0) return '0 Bytes';
  const index = Math.floor(Math.log(bytes) / Math.log(1024));
  const unit = BYTE_UNITS[index];
  if (!unit) return `${bytes} Bytes`;
  return `${Number((bytes / 1024 ** index).toFixed(Math.max(0, decimals)))} ${unit}`;
}

export const formatCents = (cents = 0): string => (cents / 100).toFixed(2);

export const formatPrice = (amount?: number | string | null): string =>
  `$${(Number(amount) || 0).toFixed(2)}`;

export const priceExists = (value: unknown): boolean => value === 0 || Boolean(value);

export const priceFromInputText = (text?: string | null): string =>
  text?.match(/\d+(?:\.\d{0,2})?/)?.[0] ?? '';

export function formatPhoneNumber<T>(value: T): T | string {
  const digits = String(value ?? '').replace(/\D/g, '');
  if (digits.length < 10) return value;
  const country = digits.length === 11 ? `+${digits[0]} ` : '';
  const local = country ? digits.slice(1) : digits;
  const extension = local.length > 10 ? ` x${local.slice(10)}` : '';
  return `${country}(${local.slice(0, 3)}) ${local.slice(3, 6)}-${local.slice(6, 10)}${extension}`;
}
