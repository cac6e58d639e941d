import type { Region } from '#/core/constants/regions';
import { box, ellipse, type Shape } from './shapes';

/** The sign is drawn in a field of 24 by 24. Without one, the name fills the logo. */
export interface ShopLogo {
  name: string;
  color: string;
  sign?: readonly Shape[];
  isSerif?: boolean;
}

const TARROW: ShopLogo = {
  name: 'Tarrow',
  color: '#1B4FD8',
  sign: [['M3 19L13 5h4L7 19zM11 19L21 5h-3L8 19z', '#1B4FD8']],
};
const OSTELLA: ShopLogo = {
  name: 'Ostella',
  color: '#8E2F5C',
  isSerif: true,
  sign: [
    ['M12 2c3 4 3 7 0 10c-3-3-3-6 0-10zM12 22c-3-4-3-7 0-10c3 3 3 6 0 10z', '#8E2F5C'],
    ['M2 12c4-3 7-3 10 0c-3 3-6 3-10 0zM22 12c-4 3-7 3-10 0c3-3 6-3 10 0z', '#D98BB0'],
  ],
};
const PELMO: ShopLogo = {
  name: 'pelmo',
  color: '#C4552D',
  sign: [['M4 21V12a8 8 0 0 1 16 0v9h-5v-8a3 3 0 0 0-6 0v8z', '#C4552D']],
};
const QUILLO: ShopLogo = {
  name: 'quillo',
  color: '#E0731D',
  sign: [
    [ellipse(12, 12, 9), '#F5A63C'],
    ['M8 13a4 4 0 0 0 8 0', '#FFFFFF', 2],
  ],
};
const NIMBRA: ShopLogo = {
  name: 'NIMBRA',
  color: '#15181F',
  sign: [['M2 20L9 6l4 8l2-3l7 9z', '#15181F']],
};
const VESSO: ShopLogo = { name: 'VESSO', color: '#15181F', isSerif: true };
const HOLLISK: ShopLogo = { name: 'hollisk', color: '#16705B' };
const ORVANNE: ShopLogo = {
  name: 'Orvanne',
  color: '#4A3A2A',
  isSerif: true,
  sign: [
    [ellipse(12, 12, 9), '#4A3A2A', 1.5],
    [ellipse(12, 12, 5), '#4A3A2A', 1.5],
  ],
};
const PRAIRO: ShopLogo = {
  name: 'Prairo',
  color: '#9A6A12',
  sign: [['M12 22V9M12 14c-5 0-7-3-7-7c5 0 7 3 7 7c0-5 2-8 7-8c0 5-2 8-7 8', '#B98A22', 2]],
};
const TUMBLET: ShopLogo = {
  name: 'tumblet',
  color: '#6A3FC4',
  sign: [
    [box(3, 3, 11, 11, 3), '#B9A2EE'],
    [box(10, 10, 11, 11, 3), '#6A3FC4'],
  ],
};
const KESTOW: ShopLogo = {
  name: 'KESTOW',
  color: '#22406B',
  sign: [['M12 2l9 4v7c0 5-4 8-9 9c-5-1-9-4-9-9V6zM8 9l4 4l4-4', '#22406B', 2]],
};
const SONDREY: ShopLogo = {
  name: 'sondrey',
  color: '#2A2336',
  sign: [['M4 9v6M8 6v12M12 3v18M16 7v10M20 10v4', '#7A4FD0', 2.4]],
};
const ROWELING: ShopLogo = {
  name: 'Roweling',
  color: '#7A4B26',
  isSerif: true,
  sign: [['M5 11V5h14v6M3 11h18v5H3zM6 16v5M18 16v5', '#7A4B26', 2]],
};
const YARRINDO: ShopLogo = {
  name: 'yarrindo',
  color: '#0B7285',
  sign: [['M2 9c3-4 6-4 9 0s6 4 11 0M2 16c3-4 6-4 9 0s6 4 11 0', '#1E9DB2', 2.4]],
};
const KOWENA: ShopLogo = {
  name: 'Kowena',
  color: '#2E6B4F',
  sign: [['M12 22V12M12 14C5 14 4 8 4 3c6 0 8 4 8 9c0-4 2-7 8-7c0 6-2 9-8 9', '#2E6B4F', 2]],
};
const SOLETTI: ShopLogo = {
  name: 'SOLETTI',
  color: '#B4470A',
  sign: [
    ['M2 9h20M4 9a4 5 0 0 0 7 4l1-4l1 4a4 5 0 0 0 7-4', '#B4470A', 2],
    ['M4 9a4 5 0 0 0 7 3l1-3zM20 9a4 5 0 0 1-7 3l-1-3z', '#F0A060'],
  ],
};
const BILLOROO: ShopLogo = {
  name: 'billoroo',
  color: '#A0522D',
  sign: [['M2 20L12 4l10 16zM12 12l-4 8h8z', '#D98B3A']],
};
const VELORNE: ShopLogo = {
  name: 'velorne',
  color: '#1E5AA8',
  sign: [
    [ellipse(6.5, 15, 4.5), '#1E5AA8', 2],
    [ellipse(17.5, 15, 4.5), '#1E5AA8', 2],
    ['M6.5 15L10 7h5l2.5 8', '#1E5AA8', 2],
  ],
};
const BELISANE: ShopLogo = {
  name: 'Belisane',
  color: '#8A3B2E',
  isSerif: true,
  sign: [['M4 9h16l2 12H2zM8 9a4 5 0 0 1 8 0', '#8A3B2E', 2]],
};
const CAFFERO: ShopLogo = {
  name: 'Cafféro',
  color: '#5A3825',
  sign: [
    [
      'M4 9h13v6a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5zM17 11h2a2 2 0 0 1 0 5h-2M8 5V3M12 5V3',
      '#5A3825',
      2,
    ],
  ],
};
const FJELLA: ShopLogo = {
  name: 'Fjella',
  color: '#2F3A55',
  sign: [['M8 3h8l4 10H4zM12 13v8M8 21h8', '#E0A93B', 2]],
};

/** Thirteen for each region. The pages refer to them by their place. */
export const shopLogos: Record<Region, readonly ShopLogo[]> = {
  NORTH_AMERICA: [
    TARROW,
    OSTELLA,
    NIMBRA,
    QUILLO,
    VESSO,
    PRAIRO,
    PELMO,
    KESTOW,
    HOLLISK,
    TUMBLET,
    ORVANNE,
    ROWELING,
    SONDREY,
  ],
  OCEANIA: [
    KOWENA,
    NIMBRA,
    SOLETTI,
    VESSO,
    YARRINDO,
    PELMO,
    BILLOROO,
    TARROW,
    QUILLO,
    HOLLISK,
    SONDREY,
    PRAIRO,
    OSTELLA,
  ],
  EUROPE: [
    CAFFERO,
    OSTELLA,
    VELORNE,
    BELISANE,
    HOLLISK,
    TARROW,
    QUILLO,
    ORVANNE,
    PELMO,
    VESSO,
    TUMBLET,
    KOWENA,
    FJELLA,
  ],
};

/** The shop of each photo. */
export const favouriteShops: Record<Region, readonly number[]> = {
  NORTH_AMERICA: [0, 11, 7, 12],
  OCEANIA: [4, 11, 2, 12],
  EUROPE: [2, 3, 0, 12],
};
