import { palette } from '#/core/styles/palette';

const { black, white, primary, tertiary, secondary, accessory1, accessory2 } = palette;

const svg = (size: number, shapes: string) =>
  `<svg width="${size}" height="${size}" viewBox="0 0 ${size} ${size}" fill="none">${shapes}</svg>`;

const line = (path: string, width: number, fill = 'none') =>
  `<path d="${path}" fill="${fill}" stroke="${black}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const disc = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`;

export const INTRO_ILLUSTRATION_RENDERING = svg(
  200,
  [
    `<rect width="200" height="200" fill="${white}"/>`,
    disc(100, 100, 88, tertiary),
    `<path d="M108 150c26 4 54-2 52-20s-38-8-38-26c0-8 10-12 22-14" stroke="${secondary}" stroke-width="3" stroke-linecap="round" stroke-dasharray="1 8"/>`,
    line('M24 108l38 18v46l-38-18Z', 2.5, accessory2),
    line('M100 108l-38 18v46l38-18Z', 2.5, accessory1),
    line('M62 90l38 18-38 18-38-18Z', 2.5, accessory1),
    line('M38 101.4l10-4.8 38 18v15l-10 4.8v-15Z', 2.5, white),
    line('M32 143l13 6M32 135l20 9.5', 2.5),
    line('M146 86c-14-15-23-26-23-38a23 23 0 0 1 46 0c0 12-9 23-23 38Z', 2.5, primary),
    line('M137.5 48a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0Z', 2.5, white),
    line('M52 52v12M46 58h12M80 36v8M76 40h8', 2.5),
  ].join(''),
);

export const MARKER_RENDERING = svg(
  42,
  disc(21, 21, 21, black, 0.1) +
    disc(21, 22, 11, black, 0.08) +
    disc(21, 22, 10, black, 0.12) +
    disc(21, 21, 9, white) +
    disc(21, 21, 6, black),
);

export const PENDING_ICON_RENDERING = svg(
  16,
  line('M1.5 3v10M4.5 3v10M9.5 3v10M14.5 3v10', 1.2) + line('M7 3.4v9.2M12 3.4v9.2', 2),
);

const CAB_AND_WHEELS =
  line('M10.5 6h2.6l2.1 2.8v2.7h-1M10.5 11.5h-3', 1.3) +
  line(
    'M4.4 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0M11 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0',
    1.3,
  );

export const IN_TRANSIT_ICON_RENDERING = svg(
  16,
  line('M2.5 3.5h8v8M.8 6.2h4.4M1.8 8.8h2.6M3 11.5h1.2', 1.3) + CAB_AND_WHEELS,
);

export const OUT_FOR_DELIVERY_ICON_RENDERING = svg(
  16,
  line('M.8 4.8a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0-7.2 0M4.4 3.2v1.8h1.4', 1.2) +
    line('M9.6 3.5h.9v8M2.5 9.8v1.7h1.7', 1.3) +
    CAB_AND_WHEELS,
);

export const DELIVERED_ICON_RENDERING = svg(12, line('M1.2 6.5l3.2 3.2 6.4-7.2', 2));

export const PACKAGE_ICON_RENDERING = svg(
  24,
  line(
    'M12 2.8l8.5 4.4v9.6L12 21.2l-8.5-4.4V7.2ZM3.8 7.4l8.2 4.2 8.2-4.2M12 11.6V21M7.8 5.1l8.4 4.3',
    2,
  ),
);
