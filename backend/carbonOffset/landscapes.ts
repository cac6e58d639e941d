/*
 * Composes one SVG scene for each project and wraps the requested one in a frame of 600 by 300.
 * Small helpers return markup, and motifs such as a tree or a house are drawn once around the
 * origin and then placed by at, in several sizes. The scenes are built when the module loads, so
 * drawLandscape only joins strings. Order is depth: the sky comes first and later pieces cover
 * earlier ones.
 */
import type { ProjectId } from './projects';

/**
 * A colour of four digits carries its opacity in the last one: #fff2 is white at about 13 percent.
 */
const shape = (fill: string, path: string) => `<path fill="${fill}" d="${path}"/>`;

/**
 * SVG would fill an open path with black, hence the explicit none.
 */
const line = (stroke: string, width: number, path: string) =>
  `<path fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" d="${path}"/>`;

const disc = (fill: string, x: number, y: number, radius: number) =>
  `<circle fill="${fill}" cx="${x}" cy="${y}" r="${radius}"/>`;

/**
 * The fill finds the gradient by its fixed id, so a drawing should hold one sky. The x2 of 0 and
 * y2 of 1 turn the gradient from sideways to downwards.
 */
const sky = (top: string, bottom: string) =>
  `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>` +
  shape('url(#sky)', 'M0 0h600v300H0z');

/** Stands a drawing, whose foot is at the origin, in several places. */
const at = (drawing: string, ...places: [x: number, y: number, scale: number][]) =>
  places
    .map(([x, y, scale]) => `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`)
    .join('');

const cloud = shape('#fffd', 'M-40 0a14 14 0 0 1 6-27 24 24 0 0 1 46-8 18 18 0 0 1 26 35z');

/**
 * Trunk and roots come first, so that the middle crown hides the trunk's upper end. Heights are
 * negative, because y grows downwards from the foot at 0.
 */
const mangrove =
  line(
    '#6b4a32',
    5,
    'M0-80v46M0-40q-28 6-34 40M0-36q-14 10-14 38M0-36q14 10 16 38M0-40q30 6 36 40',
  ) +
  disc('#2e7d4f', -34, -86, 28) +
  disc('#2e7d4f', 34, -86, 28) +
  disc('#3f9b62', 0, -104, 36);

/**
 * The colour is a parameter so that the forest can have a paler row behind a darker one. The
 * boughs end at -12 and the trunk starts at -14, which leaves no gap.
 */
const spruce = (fill: string) =>
  shape('#4b3627', 'M-4-14h8V2h-8z') +
  shape(fill, 'M0-110l22 40H12l20 30H18l22 28h-80l22-28h-14l20-30h-10z');

/**
 * SVG applies the rightmost transform first: the blade turns around its root at the origin and is
 * then lifted to the hub. The other order would swing it around the mast's foot.
 */
const blade = (turn: number) =>
  `<path fill="#fff" d="M0 0q-9-22 0-66 6 44 0 66z" transform="translate(0 -130) rotate(${turn})"/>`;

/**
 * The blades stand 120 degrees apart. The hub is drawn last to cover their roots, and its y of
 * -130 must match the one in blade.
 */
const turbine =
  shape('#eef3f8', 'M-5 0l3-130h4l3 130z') +
  [20, 140, 260].map(blade).join('') +
  disc('#c9d4e0', 0, -130, 5);

/**
 * The chimney precedes the roof, which covers all but its top 10 units.
 */
const house =
  shape('#7a4b35', 'M14-70h10v26H14z') +
  shape('#f0d5ac', 'M-34-38h68V0h-68z') +
  shape('#b9533a', 'M-42-36l14-24h56l14 24z') +
  shape('#5a3a2a', 'M-20-24h14V0h-14z') +
  shape('#f5a623', 'M8-26h14v13H8z');

/**
 * The posts reach up to -16, just behind the panel's lower edge at -14.
 */
const panel =
  line('#6d5f52', 4, 'M-24 0v-16M24 0v-16') +
  shape('#24467e', 'M-52-14l14-40h84l-8 40z') +
  line('#8fb4ee', 1.5, 'M-45-34h87M-22-14l12-40M8-14l10-40');

/**
 * The t command mirrors the curve before it, which bends the 240-unit stem into an S. Each of the
 * four heights gets a right leaf and, 22 units higher, a left one.
 */
const kelp = (fill: string) =>
  line(fill, 5, 'M0 0q-14-60 0-120t0-120') +
  [-40, -90, -140, -190]
    .map(y => shape(fill, `M-3 ${y}q12-36 44-38-6 30-44 38zM-3 ${y - 22}q-36-6-42-40 32 4 42 40z`))
    .join('');

/**
 * The origin is the snout, not a foot, so at places the head and the body extends to the right.
 */
const fish =
  shape('#ffb35c', 'M0 0q18-16 40-2l14-10v24L40 2Q18 16 0 0z') + disc('#15324a', 10, -1, 2);

/**
 * Typed by ProjectId, so a project without a scene does not compile. Within a scene, a larger
 * scale and a greater y bring a copy nearer. Kelp placed at y 310 has its base below the frame's
 * edge at 300, so it seems to grow from beyond the picture.
 */
const LANDSCAPES: Record<ProjectId, string[]> = {
  mangroves: [
    sky('#9fd8f0', '#fdf0d5'),
    disc('#ffe08a', 480, 80, 34),
    shape('#7fbf9a', 'M0 190q90-40 200-14t400-6v40H0z'),
    shape('#3aa6b5', 'M0 196h600v104H0z'),
    line('#fff8', 3, 'M40 270h60M230 282h80M430 272h50M520 226h50'),
    at(mangrove, [110, 236, 1], [440, 228, 0.8], [280, 254, 1.35]),
  ],
  forest: [
    sky('#b9d8f5', '#f1f6ea'),
    shape('#8ea6c4', 'M0 200L150 70l90 80L370 30l230 180v90H0z'),
    shape('#fff', 'M370 30l56 44-30-4-20 20-20-22-34 6zM150 70l34 30-22-2-14 12-12-12-22 3z'),
    shape('#6fa77d', 'M0 220q150-50 300-14t300-16v110H0z'),
    at(spruce('#3f8160'), [40, 232, 0.7], [170, 222, 0.6], [330, 236, 0.7], [480, 232, 0.7]),
    at(spruce('#245c43'), [100, 292, 1.2], [240, 298, 1.1], [410, 294, 1.15], [550, 298, 1.4]),
  ],
  wind: [
    sky('#5fa8ea', '#d6ecfb'),
    at(cloud, [90, 110, 1], [520, 80, 0.8]),
    shape('#a5cf7a', 'M0 220q140-44 300-10t300-14v104H0z'),
    at(turbine, [180, 216, 0.7], [470, 226, 0.8]),
    shape('#6fb257', 'M0 262q220-50 600-6v44H0z'),
    at(turbine, [320, 256, 1.15]),
  ],
  cookers: [
    sky('#f7b98a', '#fdebcf'),
    disc('#fff4d6', 440, 84, 30),
    shape('#9a86b4', 'M0 170L110 60l110 90 90-100 130 120 80-60 80 70v120H0z'),
    shape('#fff', 'M310 50l40 37-24-4-16 16-14-16-20 5zM110 60l32 26-20-1-12 11-12-12-14 2z'),
    shape('#a9b565', 'M0 210q200-50 600 0v90H0z'),
    line('#8a9a4d', 4, 'M0 250q200-44 600 0M0 284q200-40 600 0'),
    at(house, [160, 222, 0.9], [450, 228, 0.8], [300, 254, 1.35]),
  ],
  solar: [
    sky('#7ec3ee', '#ffe9bf'),
    disc('#fff6', 440, 84, 58),
    disc('#ffd452', 440, 84, 38),
    shape('#e5a866', 'M0 170q120-60 260-10t340-14v154H0z'),
    shape('#f3c88b', 'M0 200q260-40 600 6v94H0z'),
    at(panel, [130, 200, 0.8], [230, 200, 0.8], [330, 200, 0.8], [430, 200, 0.8]),
    at(panel, [130, 268, 1.35], [300, 268, 1.35], [470, 268, 1.35]),
  ],
  kelp: [
    sky('#4cc0cf', '#0f5277'),
    shape('#fff2', 'M250 0h50L200 300H90zM360 0h36l-6 300h-80z'),
    at(kelp('#23786e'), [150, 300, 0.9], [340, 300, 1], [560, 300, 0.9]),
    at(kelp('#7fb242'), [60, 310, 1.2], [240, 310, 1.1], [480, 310, 1.25]),
    at(fish, [350, 130, 1], [392, 172, 0.7], [130, 110, 0.6]),
    shape('#d9c48f', 'M0 286q150-26 300-6t300-4v24H0z'),
  ],
};

/** Draws what the partner would have photographed. */
export const drawLandscape = (id: ProjectId) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="300" viewBox="0 0 600 300">${LANDSCAPES[id].join('')}</svg>`;
