/** Builders for documents of the layered vector-animation format. */

export type Value = { a: 0 | 1; k: unknown };
export type Shape = Record<string, unknown>;
export type Layer = Record<string, unknown>;

type Ease = readonly [number, number, number, number];

const EASE: Ease = [0.42, 0, 0.58, 1];
export const STEEP: Ease = [0.75, 0, 0.25, 1];

export const still = (k: number | readonly number[]): Value => ({ a: 0, k });

/** A value that goes through [frame, value] pairs, eased in and out between them. */
export function moving(
  steps: readonly (readonly [frame: number, value: number | readonly number[]])[],
  [outX, outY, inX, inY]: Ease = EASE,
): Value {
  const k = steps.map(([t, value], index) => {
    const s = [value].flat();
    if (index === steps.length - 1) return { t, s };
    return { t, s, o: { x: [outX], y: [outY] }, i: { x: [inX], y: [inY] } };
  });
  return { a: 1, k };
}

type Transform = { at?: Value; scale?: Value; opacity?: Value; anchor?: readonly number[] };

const transform = ({ at, scale, opacity, anchor = [0, 0] }: Transform) => ({
  o: opacity ?? still(100),
  r: still(0),
  p: at ?? still([0, 0]),
  a: still(anchor),
  s: scale ?? still([100, 100]),
});

type Span = { ip: number; op: number };

const layer = (ty: number, ind: number, nm: string, { ip, op }: Span, parent?: number): Layer => ({
  ddd: 0,
  ind,
  ty,
  nm,
  sr: 1,
  ...(parent ? { parent } : null),
  ao: 0,
  ip,
  op,
  st: 0,
  bm: 0,
});

type LayerOptions = Transform & { ind: number; name: string; span: Span; parent?: number };

const withTransform = (ty: number, { ind, name, span, parent, ...rest }: LayerOptions): Layer => ({
  ...layer(ty, ind, name, span, parent),
  ks: transform(rest),
});

export const nullLayer = (options: LayerOptions): Layer => withTransform(3, options);

export const shapeLayer = (options: LayerOptions, shapes: readonly Shape[]): Layer => ({
  ...withTransform(4, options),
  shapes,
});

export const imageLayer = (options: LayerOptions, refId: string): Layer => ({
  ...withTransform(2, options),
  refId,
});

export const compositionLayer = (
  options: LayerOptions,
  { refId, w, h }: { refId: string; w: number; h: number },
): Layer => ({ ...withTransform(0, options), refId, w, h });

const channel = (hex: string, at: number) =>
  Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3));
const colour = (hex: string) => still([channel(hex, 1), channel(hex, 3), channel(hex, 5), 1]);

export const rectangle = (
  [x, y, width, height]: readonly [number, number, number, number],
  radius: number | Value = 0,
): Shape => ({
  ty: 'rc',
  d: 1,
  p: still([x + width / 2, y + height / 2]),
  s: still([width, height]),
  r: typeof radius === 'number' ? still(radius) : radius,
});

export const circle = (x: number, y: number, diameter: number): Shape => ({
  ty: 'el',
  d: 1,
  p: still([x, y]),
  s: still([diameter, diameter]),
});

type Point = [number, number];
type Outline = { i: Point[]; o: Point[]; v: Point[]; c: boolean };

const round = (value: number) => Number(value.toFixed(2));
const from = ([ax, ay]: Point, [bx, by]: Point): Point => [round(bx - ax), round(by - ay)];

/** Outlines of path data made of absolute M, L, C and Z commands. */
function outlines(data: string): Outline[] {
  const found: Outline[] = [];
  for (const [, command, numbers] of data.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
    const values = (numbers.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const points = Array.from({ length: values.length / 2 }, (_, i): Point => [
      values[2 * i],
      values[2 * i + 1],
    ]);
    if (command === 'M') found.push({ i: [[0, 0]], o: [[0, 0]], v: [points[0]], c: false });
    const outline = found[found.length - 1];
    if (command === 'Z') outline.c = true;
    if (command === 'L') {
      for (const point of points) {
        outline.v.push(point);
        outline.i.push([0, 0]);
        outline.o.push([0, 0]);
      }
    }
    if (command === 'C') {
      for (let n = 0; n < points.length; n += 3) {
        const last = outline.v.length - 1;
        outline.o[last] = from(outline.v[last], points[n]);
        outline.v.push(points[n + 2]);
        outline.i.push(from(points[n + 2], points[n + 1]));
        outline.o.push([0, 0]);
      }
    }
  }
  return found;
}

export const path = (data: string): Shape[] =>
  outlines(data).map(outline => ({ ty: 'sh', d: 1, ks: { a: 0, k: outline } }));

type Paint = {
  fill?: string;
  fillOpacity?: number;
  stroke?: string;
  width?: number | Value;
  /** Part of the line that is drawn, in per cent. */
  drawn?: Value;
} & Transform;

/** A painted group of shapes. */
export function painted(name: string, shapes: Shape | readonly Shape[], paint: Paint): Shape {
  const { fill, fillOpacity = 100, stroke, width = 1, drawn, ...place } = paint;
  const it: Shape[] = [shapes].flat();
  if (drawn) it.push({ ty: 'tm', s: still(0), e: drawn, o: still(0), m: 1 });
  if (stroke) {
    const w = typeof width === 'number' ? still(width) : width;
    it.push({ ty: 'st', c: colour(stroke), o: still(100), w, lc: 2, lj: 2 });
  }
  if (fill) it.push({ ty: 'fl', c: colour(fill), o: still(fillOpacity), r: 1 });
  it.push({ ty: 'tr', ...transform(place), sk: still(0), sa: still(0) });
  return { ty: 'gr', nm: name, it };
}
