/** Whether the server has received and processed the file of a photo or video. */
export function isUploadComplete({ mediaType, media, mediaUrl }: Record<string, unknown>): boolean {
  if (mediaType === 'Photo') return Boolean(media && mediaUrl);
  return typeof mediaUrl === 'string' && mediaUrl.includes('youtube');
}
