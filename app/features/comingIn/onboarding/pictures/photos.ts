import type { Region } from '#/core/constants/regions';
import { box, ellipse, type Shape } from './shapes';

/** Drawn in a field of 175 by 144. The heart and the shop's logo cover the right edge. */
type Photo = readonly Shape[];

const room = (wall: string, floor: string, edge = 104): Shape[] => [
  ['M0 0h175v144H0z', wall],
  [`M0 ${edge}h175v${144 - edge}H0z`, floor],
];

const SNEAKER: Photo = [
  ...room('#F6CDB0', '#EDB48E', 96),
  [ellipse(74, 112, 58, 6), '#D99A72'],
  ['M20 92V56c10 7 20 6 27-3l7-9l30 24c9 7 20 9 32 10c10 1 16 6 16 14z', '#2B62C9'],
  ['M20 92V74c14 6 22 10 30 18z', '#1D4796'],
  ['M62 54l-9 9M71 61l-9 9M80 68l-9 9', '#FFFFFF', 3.5],
  ['M17 92h116c3 9-2 16-10 16H26c-8 0-11-7-9-16z', '#FFFFFF'],
  ['M20 101h110', '#D6DEEE', 2],
];
const ARMCHAIR: Photo = [
  ...room('#DCE7DC', '#C3D3C4'),
  [ellipse(32, 34, 16), '#F5D58A'],
  ['M46 112l-5 18M106 112l5 18', '#7A4B26', 5],
  [box(38, 34, 76, 76, 22), '#C9683D'],
  [box(46, 78, 60, 24, 9), '#E58B5C'],
  [box(26, 68, 24, 46, 11), '#DB7A4B'],
  [box(102, 68, 24, 46, 11), '#DB7A4B'],
];
const BACKPACK: Photo = [
  ...room('#CFE0F2', '#AFC8E2', 108),
  [ellipse(72, 126, 44, 6), '#8FAFCF'],
  ['M58 26c0-16 28-16 28 0', '#1A3152', 6],
  [box(36, 22, 72, 102, 26), '#22406B'],
  [box(46, 74, 52, 38, 10), '#345B92'],
  ['M46 86h52', '#F0A93B', 4],
  ['M52 50h40', '#5C83BC', 4],
];
const HEADPHONES: Photo = [
  ...room('#E8DAF4', '#D4BFE8', 112),
  [ellipse(74, 122, 48, 5), '#B99DD6'],
  ['M34 84V70a40 42 0 0 1 80 0v14', '#2A2336', 9],
  [box(24, 72, 24, 44, 11), '#7A4FD0'],
  [box(100, 72, 24, 44, 11), '#7A4FD0'],
  [box(42, 76, 10, 36, 5), '#2A2336'],
  [box(96, 76, 10, 36, 5), '#2A2336'],
];
const SURFBOARD: Photo = [
  ...room('#C5E9F1', '#F4E0B5', 108),
  ['M0 68h175v40H0z', '#58B4C8'],
  ['M0 82c18-7 30 7 48 0s30 7 48 0s30 7 48 0s20 4 31 2', '#A6DDE7', 3],
  [ellipse(120, 30, 13), '#FFD574'],
  ['M66 126C46 92 48 40 66 10c18 30 20 82 0 116z', '#FFFFFF'],
  ['M53 58h26l1 14H52z', '#E9663C'],
  ['M66 12v112', '#D8E4EA', 1.5],
];
const PLANT: Photo = [
  ...room('#F4E9D6', '#E4D2B4', 110),
  ['M72 92C40 88 30 62 32 40c26 4 40 24 40 52z', '#3D8A66'],
  ['M72 92c-4-34 4-60 16-74c16 20 10 52-16 74z', '#2E6B4F'],
  ['M74 94c2-22 18-36 40-36c0 22-16 36-40 36z', '#57A47E'],
  ['M50 88h46l-6 40H56z', '#D27B4E'],
  [box(46, 84, 54, 12, 4), '#E4936A'],
];
const SUNGLASSES: Photo = [
  ...room('#FFE0A0', '#F9C96C', 92),
  [ellipse(70, 108, 56, 5), '#E9AF48'],
  ['M18 58L6 44M122 58l12-14', '#6B2F12', 6],
  ['M62 64c4-7 12-7 16 0', '#6B2F12', 6],
  ['M16 54h48c3 26-8 42-24 42S14 80 16 54z', '#B4470A'],
  ['M76 54h48c2 26-8 42-24 42S73 80 76 54z', '#B4470A'],
  ['M24 62l14 0l-10 18zM84 62l14 0l-10 18z', '#E58A55'],
];
const SKINCARE: Photo = [
  ...room('#F8DCE2', '#EEC0CB', 108),
  [ellipse(72, 122, 54, 6), '#DDA0B0'],
  [box(30, 52, 36, 68, 9), '#FFFFFF'],
  [box(38, 34, 20, 16, 4), '#8E2F5C'],
  [box(36, 74, 24, 26, 3), '#F3CBD8'],
  [box(72, 82, 44, 38, 9), '#B9587F'],
  [box(70, 72, 48, 14, 5), '#8E2F5C'],
];
const BICYCLE: Photo = [
  ...room('#D9E6F7', '#BDD0EA', 112),
  [ellipse(36, 92, 24), '#22406B', 4],
  [ellipse(108, 92, 24), '#22406B', 4],
  ['M36 92l18-40h38l16 40M54 52l16 40H36M70 92l24-36', '#1E78C8', 5],
  ['M54 52l-3-10M44 41h14M92 52l-4-18h14', '#22406B', 5],
  [ellipse(70, 92, 5), '#E0A93B'],
];
const HANDBAG: Photo = [
  ...room('#F0DFCE', '#E0C6AC', 108),
  [ellipse(70, 122, 50, 6), '#C9A98A'],
  ['M46 62c0-44 48-44 48 0', '#5E241B', 6],
  ['M30 58h80l10 62H20z', '#8A3B2E'],
  ['M30 58h80l3 20c-24 14-62 14-86 0z', '#A9503F'],
  [box(62, 78, 16, 14, 4), '#E0A93B'],
];
const COFFEE: Photo = [
  ...room('#EBDCCD', '#CFAE8F', 100),
  ['M52 40c-6-8 6-12 0-22M72 40c-6-8 6-12 0-22', '#FFFFFF', 4],
  [ellipse(64, 116, 50, 8), '#FFFFFF'],
  ['M98 66c22-6 22 28-6 26', '#FFFFFF', 7],
  ['M26 54h74c2 32-10 58-37 58S24 86 26 54z', '#FFFFFF'],
  [ellipse(63, 55, 37, 8), '#6B4226'],
];
const LAMP: Photo = [
  ...room('#3A4767', '#2C3752', 112),
  ['M46 62L18 112h96L86 62z', '#6D6A66'],
  ['M66 62v52', '#D9DEE8', 4],
  ['M48 24h36l16 40H32z', '#F0BC52'],
  [ellipse(66, 118, 24, 6), '#D9DEE8'],
];

/** Four for each region. */
export const photos: Record<Region, readonly Photo[]> = {
  NORTH_AMERICA: [SNEAKER, ARMCHAIR, BACKPACK, HEADPHONES],
  OCEANIA: [SURFBOARD, PLANT, SUNGLASSES, SKINCARE],
  EUROPE: [BICYCLE, HANDBAG, COFFEE, LAMP],
};
