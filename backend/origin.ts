/** Records keep addresses of this server under this prefix; answers carry the address the caller used. */
export const ORIGIN = 'origin:';
