/*
 * Holds the palettes that colour a whole scene and picks one at random. The sky colours also feed
 * the water, while haze, tint and shade let land of any colour fit the same hour.
 */
import type { Random } from '../random';

/** The light of a time of day. `sky` runs from the top down to the horizon. */
export interface Light {
  /**
   * Not a key: day and dusk each have two palettes. The peaks compare it with 'night' to keep
   * their lit side darker.
   */
  name: 'dawn' | 'day' | 'golden' | 'dusk' | 'night';
  sky: [string, string, string, string];
  /** What far things fade into. */
  haze: string;
  sun: string;
  /** Mixed into everything on the ground, by `shade`. */
  tint: string;
  /**
   * From 0, which leaves the land's colours as they are, towards 1, which would leave only the
   * tint.
   */
  shade: number;
}

const lights: Light[] = [
  {
    name: 'dawn',
    sky: ['#5f86a8', '#a9bccb', '#f2cdb4', '#fbe6cf'],
    haze: '#dfc6bb',
    sun: '#fff4dd',
    tint: '#6a5a72',
    shade: 0.22,
  },
  {
    name: 'day',
    sky: ['#3f8dcf', '#74b0dd', '#b5d8ea', '#e8f3f2'],
    haze: '#bcd6dc',
    sun: '#fffdf2',
    tint: '#ffffff',
    shade: 0,
  },
  {
    name: 'day',
    sky: ['#4f9fc4', '#86c1d2', '#c4e0dc', '#f3f1e2'],
    haze: '#c9ddd4',
    sun: '#fffbe6',
    tint: '#fff3d0',
    shade: 0.06,
  },
  {
    name: 'golden',
    sky: ['#4d7f9c', '#b9b9a2', '#ffc978', '#ffe3ab'],
    haze: '#f0c08a',
    sun: '#fff1c4',
    tint: '#8a4a1c',
    shade: 0.2,
  },
  {
    name: 'dusk',
    sky: ['#2d3542', '#6b4f72', '#e57150', '#ffb94a'],
    haze: '#c4705c',
    sun: '#ffd27a',
    tint: '#231d33',
    shade: 0.55,
  },
  {
    name: 'dusk',
    sky: ['#27485c', '#5f7f8f', '#e0a183', '#f7cfa2'],
    haze: '#b58b82',
    sun: '#ffe2b0',
    tint: '#1c2838',
    shade: 0.5,
  },
  {
    name: 'night',
    sky: ['#0d1524', '#172840', '#27465a', '#3c6a70'],
    haze: '#2c4f5c',
    sun: '#f4f1de',
    tint: '#0a1220',
    shade: 0.74,
  },
];

/**
 * Each entry counts once, so an hour with two palettes has two entries to be picked from.
 */
export const pickLight = (random: Random): Light => random.pick(lights);
