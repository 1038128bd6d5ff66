import { crc32, deflateSync } from 'node:zlib';
import { createRandom } from '../random';

/** The app computes the speed from this size, so the file must have it exactly. */
const SIZE_BYTES = 283_901;

let image: Buffer | undefined;

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const out = Buffer.alloc(body.length + 8);
  out.writeUInt32BE(data.length, 0);
  body.copy(out, 4);
  out.writeUInt32BE(crc32(body), body.length + 4);
  return out;
}

/** A small grey PNG, filled up with a private chunk of noise that no network can compress. */
export function speedTestImage(): Buffer {
  if (image) return image;
  const header = Buffer.from([0, 0, 0, 1, 0, 0, 0, 1, 8, 0, 0, 0, 0]);
  const start = [Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]), chunk('IHDR', header)];
  const end = [chunk('IDAT', deflateSync(Buffer.from([0, 128]))), chunk('IEND', Buffer.alloc(0))];
  const used = [...start, ...end].reduce((sum, part) => sum + part.length, 12);
  const random = createRandom(1);
  const noise = Buffer.from(Array.from({ length: SIZE_BYTES - used }, () => random.int(0, 255)));
  image = Buffer.concat([...start, chunk('noIs', noise), ...end]);
  return image;
}
