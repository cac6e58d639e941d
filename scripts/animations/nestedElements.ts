import { createHash } from 'node:crypto';

import {
  compositionLayer,
  type Layer,
  nullLayer,
  painted,
  rectangle,
  type Shape,
  shapeLayer,
  still,
  type Value,
} from './lottie';

/** One drawing, in the coordinates of the element that holds it. */
export type Part = { name: string; shapes: readonly Shape[]; opacity?: Value };

/** An element that moves as one; what it holds is listed from top to bottom. */
export type Group = {
  name: string;
  at: Value;
  size: readonly [number, number];
  /** Nothing shows beyond a clipped element's size and its corners. */
  isClipped?: boolean;
  corner?: number;
  opacity?: Value;
  holds: readonly (Part | Group)[];
};

type Asset = { id: string; nm: string; layers: Layer[] };
type Frame = { w: number; h: number; ip: number; op: number };

const isGroup = (element: Part | Group): element is Group => 'holds' in element;

function uuid(seed: string): string {
  const hash = createHash('sha1').update(seed).digest('hex');
  return [
    hash.slice(0, 8),
    hash.slice(8, 12),
    `5${hash.slice(13, 16)}`,
    `a${hash.slice(17, 20)}`,
    hash.slice(20, 32),
  ].join('-');
}

/**
 * Lays elements out as nested full-frame compositions. Each composition repeats the null layers
 * of the elements around it, so that everything moves through these nulls alone.
 */
export function nestElements(elements: readonly (Part | Group)[], frame: Frame) {
  const assets: Asset[] = [];
  const span = { ip: frame.ip, op: frame.op };

  const nulls = (around: readonly Group[]) =>
    around.map((group, index) =>
      nullLayer({
        ind: index + 1,
        name: `${group.name}-null`,
        span,
        parent: index,
        at: group.at,
        opacity: still(0),
      }),
    );

  const composition = (prefix: string, name: string, around: readonly Group[], layers: Layer[]) => {
    const place = around.map(group => group.name).join('/');
    const id = `${prefix}_${name}_${uuid(`${prefix}/${place}/${name}`)}`;
    assets.push({ id, nm: id, layers: [...nulls(around), ...layers] });
    return id;
  };

  const show = (refId: string, name: string, ind: number, opacity?: Value) =>
    compositionLayer({ ind, name, span, opacity }, { refId, w: frame.w, h: frame.h });

  const layerOf = (element: Part | Group, ind: number, around: readonly Group[]): Layer => {
    const { name, opacity } = element;
    const parent = around.length;
    if (!isGroup(element)) {
      const bounds = painted('Bounds', rectangle([0, 0, frame.w, frame.h]), {
        fill: '#000000',
        fillOpacity: 0,
      });
      const drawing = [
        shapeLayer({ ind: parent + 1, name, span, parent }, element.shapes),
        shapeLayer({ ind: parent + 2, name: `${name}-bounds`, span }, [bounds]),
      ];
      return show(composition('comp', name, around, drawing), `${name}-composition`, ind, opacity);
    }

    const inside = [...around, element];
    const first = inside.length + 1;
    const held = element.holds.map((each, index) => layerOf(each, first + index, inside));
    const content = show(composition('comp', name, inside, held), `${name}-composition`, first + 1);
    const mask = painted('Mask', rectangle([0, 0, ...element.size], element.corner), {
      fill: '#000000',
      fillOpacity: element.isClipped ? 100 : 0,
    });
    const maskLayer = shapeLayer(
      { ind: first, name: `${name}-mask`, span, parent: inside.length },
      [mask],
    );
    const pair = element.isClipped
      ? [
          { ...maskLayer, td: 1 },
          { ...content, tt: 1 },
        ]
      : [maskLayer, content];
    const refId = composition('maskComp', name, inside, pair);
    return show(refId, `${name}-maskComposition`, ind, opacity);
  };

  const layers = elements.map((element, index) => layerOf(element, index + 1, []));
  return { assets, layers };
}
