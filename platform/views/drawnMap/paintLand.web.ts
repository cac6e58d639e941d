import type { Size } from './camera.web';
import { chance, type Land } from './land.web';

type Canvas = CanvasRenderingContext2D;

export const GROUND = '#ECEAE3';
const HOUSE = '#DDD9D0';
const PARK = '#CDE7C4';
const WOOD = '#D5E8CB';
const WATER = '#AED3F2';
const STREET = '#FFFFFF';
const STREET_EDGE = '#D5D1C8';
const HIGHWAY = '#FCE6AE';
const HIGHWAY_EDGE = '#EAC77E';

/** Blocks between the roads of each rank, from streets to roads between countries. */
const STEPS = [1, 4, 16, 64, 256, 1024, 4096, 16_384];
const FIRST_HIGHWAY_STEP = 64;
/** The share of the streets' stretches that were never built. */
const GAPS = 0.2;
/** Points between lines below which they aren't drawn. */
const TOO_DENSE = 11;

/** From 0 at `from` to 1 at `to`. */
const ramp = (value: number, from: number, to: number) =>
  Math.min(Math.max((value - from) / (to - from), 0), 1);

const eachCell = (land: Land, step: number, visit: (u: number, v: number) => void) => {
  const { us, vs } = land.cells(step);
  for (const u of us) for (const v of vs) visit(u, v);
};

/** A line through places of the plan, for a share that runs from 0 to 1. */
const trace = (
  path: Path2D,
  land: Land,
  pieces: number,
  at: (share: number) => [u: number, v: number],
) => {
  path.moveTo(...land.toScreen(...at(0)));
  for (let piece = 1; piece <= pieces; piece += 1)
    path.lineTo(...land.toScreen(...at(piece / pieces)));
};

const plot = (path: Path2D, land: Land, u: number, v: number, across: number, down: number) => {
  const corners: [number, number][] = [
    [u, v],
    [u + across, v],
    [u + across, v + down],
    [u, v + down],
  ];
  trace(path, land, 3, share => corners[Math.round(share * 3)]);
};

const fill = (canvas: Canvas, path: Path2D, colour: string, opacity: number) => {
  Object.assign(canvas, { fillStyle: colour, globalAlpha: opacity });
  canvas.fill(path);
};

const stroke = (canvas: Canvas, path: Path2D, colour: string, width: number, opacity = 1) => {
  Object.assign(canvas, { strokeStyle: colour, lineWidth: width, globalAlpha: opacity });
  canvas.stroke(path);
};

/** Woods of every size, each seen only while it is neither a speck nor the whole screen. */
const paintWoods = (canvas: Canvas, land: Land) => {
  for (const step of STEPS.slice(1)) {
    const points = step * land.scale;
    const opacity = ramp(points, 25, 60) * ramp(points, 520, 260);
    if (opacity === 0) continue;
    const woods = new Path2D();
    eachCell(land, step, (u, v) => {
      if (chance(u, v, step) > 0.22) return;
      const [size, shape] = [step * (0.18 + 0.3 * chance(u, v, 1)), 6 * chance(u, v, 2)];
      trace(woods, land, 48, share => {
        const angle = share * 2 * Math.PI;
        const edge = 0.22 * Math.sin(2 * angle + shape) + 0.14 * Math.sin(5 * angle - 2 * shape);
        const reach = size * (1 + edge + 0.06 * Math.sin(9 * angle + shape));
        return [u + step / 2 + reach * Math.cos(angle), v + step / 2 + reach * Math.sin(angle)];
      });
    });
    fill(canvas, woods, WOOD, opacity);
  }
};

const paintBlocks = (canvas: Canvas, land: Land) => {
  if (land.scale < TOO_DENSE) return;
  const [parks, houses] = [new Path2D(), new Path2D()];
  const housesOpacity = ramp(land.scale, 36, 60);
  eachCell(land, 1, (u, v) => {
    if (chance(u, v, 3) < 0.05) plot(parks, land, u, v, 1, 1);
    else if (housesOpacity > 0) {
      for (let lot = 0; lot < 6; lot += 1) {
        const [across, down] = [0.17 + 0.07 * chance(u, v, lot), 0.2 + 0.16 * chance(v, u, lot)];
        const top = lot < 3 ? 0.11 : 0.89 - down;
        plot(houses, land, u + 0.11 + 0.27 * (lot % 3), v + top, across, down);
      }
    }
  });
  fill(canvas, parks, PARK, ramp(land.scale, TOO_DENSE, 2 * TOO_DENSE));
  fill(canvas, houses, HOUSE, housesOpacity);
};

/** Streams some 20 km apart, and the rivers and great rivers that show from higher up. */
const paintRivers = (canvas: Canvas, land: Land) => {
  for (const step of [160, 2560, 20_480]) {
    const points = step * land.scale;
    const opacity = ramp(points, 90, 200) * (step > 160 ? ramp(points, 4000, 2000) : 1);
    if (opacity === 0) continue;
    const { us } = land.cells(8 / land.scale, 8);
    const rivers = new Path2D();
    for (const v of land.cells(step).vs) {
      trace(rivers, land, us.length - 1, share => {
        const u = us[Math.round(share * (us.length - 1))];
        const wind = (turns: number) => Math.sin((u / step) * turns + v) / turns;
        return [u, v + step * (0.5 + 0.6 * wind(3) + 0.55 * wind(11) + 0.4 * wind(37))];
      });
    }
    const width = Math.min(Math.max(0.3 * Math.sqrt(points), 2), 90);
    stroke(canvas, rivers, PARK, width * 1.7, opacity);
    stroke(canvas, rivers, WATER, width, opacity);
  }
};

const planRoads = (land: Land, step: number) => {
  const roads = new Path2D();
  // A rank that is far wider than the screen is drawn in short stretches, only where it is in view.
  const stretch = STEPS.findLast(own => own <= step && own * land.scale < 160) ?? 1;
  const pieces = Math.min(Math.ceil((stretch * land.scale) / 8), 12);
  const isBuilt = (along: number, across: number, draw: number) =>
    across % step === 0 &&
    across % (4 * step) !== 0 &&
    (step >= FIRST_HIGHWAY_STEP || chance(Math.floor(along / step), across, draw) > GAPS);
  eachCell(land, stretch, (u, v) => {
    if (isBuilt(u, v, 4)) trace(roads, land, pieces, share => [u + share * stretch, v]);
    if (isBuilt(v, u, 5)) trace(roads, land, pieces, share => [u, v + share * stretch]);
  });
  return roads;
};

const paintRoads = (canvas: Canvas, land: Land) => {
  const ranks = STEPS.filter(step => step * land.scale >= TOO_DENSE).map(step => {
    const points = Math.min(step, 4 * FIRST_HIGHWAY_STEP + 150 / land.scale) * land.scale;
    return {
      roads: planRoads(land, step),
      width: Math.min(0.2 * Math.sqrt(points), 4 + 0.08 * land.scale + Math.min(step, 16) / 5),
      opacity: ramp(points, TOO_DENSE, 2 * TOO_DENSE),
      isHighway: step >= FIRST_HIGHWAY_STEP && points > 150,
    };
  });
  for (const { roads, width, opacity, isHighway } of ranks)
    stroke(canvas, roads, isHighway ? HIGHWAY_EDGE : STREET_EDGE, width + 1.2, opacity ** 3);
  for (const { roads, width, opacity, isHighway } of ranks)
    stroke(canvas, roads, isHighway ? HIGHWAY : STREET, width, opacity);
};

/** In place of map tiles: a made-up land, with more to see the nearer one comes. */
export const paintLand = (canvas: Canvas, land: Land, { width, height }: Size) => {
  Object.assign(canvas, { fillStyle: GROUND, globalAlpha: 1, lineCap: 'round', lineJoin: 'round' });
  canvas.fillRect(0, 0, width, height);
  paintWoods(canvas, land);
  paintBlocks(canvas, land);
  paintRivers(canvas, land);
  paintRoads(canvas, land);
};
