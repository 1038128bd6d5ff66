/** The part of the Lottie format that the app's animations use. */

export const FRAME_RATE = 60;

type Value = number | number[];

/** A fixed value, or values by frame with a soft start and end between them. */
export type Track = Value | [frame: number, value: Value][];

export interface Motion {
  position?: Track;
  scale?: Track;
  turn?: Track;
  opacity?: Track;
}

const isMoving = (track: Track): track is [number, Value][] =>
  Array.isArray(track) && Array.isArray(track[0]);

function property(track: Track, linear: boolean) {
  if (!isMoving(track)) return { a: 0, k: track };
  const [out, into] = linear ? [0, 1] : [0.4, 0.6];
  return {
    a: 1,
    k: track.map(([t, value]) => ({
      t,
      s: [value].flat(),
      o: { x: [out], y: [0] },
      i: { x: [into], y: [1] },
    })),
  };
}

/** Moves by the given tracks; `linear` keeps an even speed, as loops need. */
export function transform(
  { position = [0, 0], scale = [100, 100], turn = 0, opacity = 100 }: Motion,
  linear = false,
) {
  return {
    a: { a: 0, k: [0, 0] },
    p: property(position, linear),
    s: property(scale, linear),
    r: property(turn, linear),
    o: property(opacity, linear),
  };
}

export interface Layer {
  name: string;
  shapes: object[];
  motion?: Motion;
  linear?: boolean;
}

/** An animation from its layers, the first one lying at the back. */
export function animation(name: string, size: [number, number], frames: number, layers: Layer[]): object {
  return {
    v: '5.7.0',
    nm: name,
    fr: FRAME_RATE,
    ip: 0,
    op: frames,
    w: size[0],
    h: size[1],
    ddd: 0,
    assets: [],
    layers: layers
      .map((layer, index) => ({
        ddd: 0,
        ind: index + 1,
        ty: 4,
        nm: layer.name,
        sr: 1,
        ks: transform(layer.motion ?? {}, layer.linear),
        ao: 0,
        shapes: layer.shapes,
        ip: 0,
        op: frames,
        st: 0,
        bm: 0,
      }))
      .reverse(),
  };
}
