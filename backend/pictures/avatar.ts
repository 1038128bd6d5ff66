import { createRandom, seedOf } from '../random';

const skins = ['#f2cfb1', '#e3b48f', '#c68f66', '#9a6443', '#6d4530'];
const hairs = ['#2a211d', '#5a3a26', '#a8693a', '#d9b06a', '#8d8f92', '#7a2e1d'];
const shirts = ['#397c70', '#e57150', '#3f8dcf', '#ffb94a', '#1a4e3d', '#920b66'];
const grounds = ['#cfe3dc', '#f6dcc9', '#d3e4f1', '#f8e7c4', '#e7eaef'];

/** A camper's portrait, drawn on 200 by 200. */
export function drawAvatar(name: string): string {
  const random = createRandom(seedOf(`avatar ${name}`));
  const tone = random.int(0, skins.length - 1);
  const skin = skins[tone] as string;
  // Light hair goes with the lighter skins; the first and the last but one colour suit everybody.
  const hair = random.pick(tone < 3 ? hairs : ['#2a211d', '#2a211d', '#4a3020', '#8d8f92']);
  const shirt = random.pick(shirts);
  const hat = random.pick(['none', 'beanie', 'cap', 'none']);
  const longHair = random.chance(0.5);
  const beard = !longHair && random.chance(0.5);
  const back = longHair ? `<path d="M52 92C48 30 152 30 148 92V148H52Z" fill="${hair}"/>` : '';
  const top = {
    none: `<path d="M58 88C54 40 146 36 142 88C128 70 110 64 84 66C72 68 62 76 58 88Z" fill="${hair}"/>`,
    beanie: `<path d="M56 80C54 26 146 26 144 80Z" fill="${random.pick(shirts)}"/><rect x="52" y="70" width="96" height="17" rx="8" fill="#f8f6f4"/>`,
    cap: `<path d="M58 78C58 34 142 34 142 78Z" fill="${shirt}"/><path d="M96 70H166q6 10 -6 12H96Z" fill="#2d3542"/>`,
  }[hat];
  return (
    `<rect width="200" height="200" fill="${random.pick(grounds)}"/>${back}` +
    `<path d="M24 210C24 158 62 146 100 146S176 158 176 210Z" fill="${shirt}"/>` +
    `<path d="M84 120h32v30q-16 14 -32 0Z" fill="${skin}"/><ellipse cx="100" cy="94" rx="40" ry="46" fill="${skin}"/>` +
    (beard
      ? `<path d="M60 98C62 156 138 156 140 98C130 116 120 112 100 112S70 116 60 98Z" fill="${hair}"/>`
      : '') +
    `${top}<circle cx="85" cy="95" r="4" fill="#2a211d"/><circle cx="115" cy="95" r="4" fill="#2a211d"/>` +
    `<path d="M88 ${beard ? 122 : 114}q12 9 24 0" stroke="${beard ? '#f8f6f4' : '#8a3f33'}" stroke-width="4" stroke-linecap="round" fill="none"/>`
  );
}
