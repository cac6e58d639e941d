import {
  circle,
  compositionLayer,
  imageLayer,
  type Layer,
  moving,
  painted,
  path,
  rectangle,
  shapeLayer,
  still,
  type Value,
} from './lottie';

const SIZE = { w: 1920, h: 918 };
const RATE = 29.9700012207031;

const BLUE = '#2B62C9';
const TINT = '#E6EEFF';
const GREEN = '#1F7A4D';

export type InlineImage = { id: string; w: number; h: number; u: ''; p: string; e: 1 };

type Place = { at: Value; scale?: Value; opacity?: Value };

/** The layers of one step, named from top to bottom. */
class Scene {
  readonly layers: Layer[] = [];

  constructor(
    private readonly images: readonly InlineImage[],
    private readonly span: { ip: number; op: number },
  ) {}

  private options(name: string, place: Place) {
    return { ind: this.layers.length + 1, name, span: this.span, ...place };
  }

  /** An image that is placed, and grows, by its centre. */
  image(index: number, name: string, place: Place): this {
    const { id, w, h } = this.images[index];
    this.layers.push(imageLayer({ ...this.options(name, place), anchor: [w / 2, h / 2] }, id));
    return this;
  }

  shapes(name: string, shapes: object | readonly object[], place: Place): this {
    const painting = [shapes].flat() as Parameters<typeof shapeLayer>[1];
    this.layers.push(shapeLayer(this.options(name, place), painting));
    return this;
  }

  composition(refId: string): this {
    const place = this.options('Shop', { at: still([0, 0]) });
    this.layers.push(compositionLayer(place, { refId, ...SIZE }));
    return this;
  }
}

const at = (x: number, y: number) => still([x, y, 0]);

/** A press: in, and out again. */
const pressed = (frame: number, depth: number, size = 100) =>
  moving([
    [frame - 5, [size, size, 100]],
    [frame, [depth, depth, 100]],
    [frame + 6, [size, size, 100]],
  ]);

const fades = (from: number, to: number, start = 0, end = 100) =>
  moving([
    [from, start],
    [to, end],
  ]);

const fingertip = (scene: Scene, end: readonly [number, number], arrives: number, leaves: number) =>
  scene.shapes(
    'Fingertip',
    [
      painted('Inner', circle(0, 0, 68), { fill: '#A8C8FF' }),
      painted('Outer', circle(0, 0, 108), { fill: '#A8C8FF', fillOpacity: 55 }),
    ],
    {
      at: moving([
        [arrives - 36, [end[0] + 260, 1000, 0]],
        [arrives, [...end, 0]],
      ]),
      scale: pressed(arrives + 6, 76),
      opacity: fades(leaves, leaves + 10, 100, 0),
    },
  );

const shopFrame = (span: { ip: number; op: number }) => ({
  id: 'comp_0',
  nm: 'Shop',
  layers: [
    shapeLayer({ ind: 1, name: 'Page', span, at: still([0, 0]) }, [
      painted('Buttons', [circle(352, 92, 20), circle(412, 92, 20), circle(472, 92, 20)], {
        fill: '#D2D6DE',
      }),
      painted('Line', path('M290 142L1630 142'), { stroke: '#E3E6EC', width: 4 }),
      painted('Page', rectangle([290, 40, 1340, 1000], 44), { fill: '#FFFFFF' }),
    ]),
    shapeLayer({ ind: 2, name: 'Ground', span, at: still([0, 0]) }, [
      painted('Ground', rectangle([0, 0, SIZE.w, SIZE.h]), { fill: TINT }),
    ]),
  ],
});

type Step = {
  v: string;
  op: number;
  images: readonly InlineImage[];
  /** A picture that the asset list names and no layer shows. */
  unused?: string;
  meta?: object;
  draw: (scene: Scene) => Scene;
};

function animation({ v, op, images, unused, meta, draw }: Step) {
  const span = { ip: 0, op };
  const film = { id: 'video_0', w: 500, h: 500, u: 'images/', p: unused, e: 0 };
  return {
    v,
    ...(meta ? { meta } : null),
    fr: RATE,
    ip: 0,
    op,
    ...SIZE,
    nm: 'Comp 1',
    ddd: 0,
    assets: [...images, shopFrame(span), ...(unused ? [film] : [])],
    layers: draw(new Scene(images, span)).composition('comp_0').layers,
    markers: [],
  };
}

const radio = (y: number) => painted('Radio', circle(480, y, 46), { stroke: '#B1B7C2', width: 6 });

/** At the checkout, the way to pay is tapped. */
const chooseWayToPay = (scene: Scene) =>
  scene
    .image(0, 'Fingertip', {
      at: moving([
        [24, [1560, 1000, 0]],
        [62, [1240, 774, 0]],
      ]),
      scale: pressed(69, 72),
      opacity: fades(84, 96, 100, 0),
    })
    .shapes('Chosen', painted('Dot', circle(0, 0, 30), { fill: BLUE }), {
      at: at(480, 770),
      scale: moving([
        [69, [0, 0, 100]],
        [79, [100, 100, 100]],
      ]),
    })
    .shapes(
      'Highlight',
      [
        painted('Radio', circle(480, 770, 46), { stroke: BLUE, width: 6 }),
        painted('Border', rectangle([411, 687, 897, 166], 30), { stroke: BLUE, width: 10 }),
      ],
      { at: still([0, 0]), opacity: fades(69, 77) },
    )
    .shapes('Radios', [radio(350), radio(518), radio(770)], { at: still([0, 0]) })
    .image(4, 'Pay later', { at: at(859.5, 770), scale: pressed(69, 97) })
    .image(3, 'Gift card', { at: at(706.5, 518), opacity: fades(69, 84, 100, 45) })
    .image(2, 'Credit card', { at: at(706.5, 350), opacity: fades(69, 84, 100, 45) })
    .image(1, 'Checkout', { at: at(640, 206) });

/** The total counts; the discount under it is struck out. */
const confirmAmount = (scene: Scene) =>
  fingertip(scene, [1180, 712], 124, 146)
    .shapes(
      'Strike',
      painted('Line', path('M1150 446L1450 446'), {
        stroke: '#C22E3C',
        width: 12,
        drawn: fades(48, 66),
      }),
      { at: still([0, 0]), opacity: fades(46, 48) },
    )
    .image(4, 'Confirm', { at: at(960, 680), scale: pressed(130, 69, 74) })
    .image(2, 'Discount', {
      at: at(1310, 446),
      scale: still([78, 78, 100]),
      opacity: fades(60, 72, 100, 40),
    })
    .image(3, 'Discount row', { at: at(960, 446), opacity: fades(60, 72, 100, 40) })
    .image(1, 'Amount', {
      at: at(1330, 262),
      scale: moving([
        [14, [100, 100, 100]],
        [24, [116, 116, 100]],
        [36, [100, 100, 100]],
      ]),
    })
    .image(0, 'Total', { at: at(575, 262) });

/** The schedule is read line by line, then the order is completed. */
const completeOrder = (scene: Scene) =>
  fingertip(scene, [1240, 730], 130, 146)
    .shapes(
      'Done',
      [
        painted('Tick', path('M-44 4L-12 36L48 -32'), {
          stroke: '#FFFFFF',
          width: 20,
          drawn: fades(166, 182),
        }),
        painted('Disc', circle(0, 0, 210), { fill: GREEN }),
      ],
      {
        at: at(960, 480),
        scale: moving([
          [154, [0, 0, 100]],
          [166, [110, 110, 100]],
          [172, [100, 100, 100]],
        ]),
      },
    )
    .shapes('Veil', painted('Page', rectangle([290, 146, 1340, 800]), { fill: '#FFFFFF' }), {
      at: still([0, 0]),
      opacity: fades(148, 160, 0, 88),
    })
    .shapes(
      'Reading',
      painted('Border', rectangle([-446, -71, 892, 142], 26), { stroke: BLUE, width: 10 }),
      {
        at: moving([
          [44, [960, 330, 0]],
          [60, [960, 504, 0]],
        ]),
        opacity: moving([
          [10, 0],
          [18, 100],
          [86, 100],
          [96, 0],
        ]),
      },
    )
    .image(3, 'Complete order', { at: at(960, 710), scale: pressed(137, 95) })
    .image(2, 'Second payment', { at: at(960, 504) })
    .image(1, 'First payment', { at: at(960, 330) })
    .image(0, 'Payments', { at: at(680, 204), scale: still([180, 180, 100]) });

/** The three steps of paying with a single-use card, from the inline images of each. */
export const ghostCardHelp = (images: readonly (readonly InlineImage[])[]) => ({
  ghostCardHelpAnimation1: animation({
    v: '5.7.4',
    op: 139.000005661586,
    images: images[0],
    unused: 'animation_500_radio.gif',
    draw: chooseWayToPay,
  }),
  ghostCardHelpAnimation2: animation({
    v: '5.7.4',
    op: 179.000007290819,
    images: images[1],
    unused: 'animation_500_pressed.gif',
    draw: confirmAmount,
  }),
  ghostCardHelpAnimation3: animation({
    v: '4.8.0',
    op: 216.00000879786,
    images: images[2],
    meta: { g: 'LottieFiles AE 1.0.0', a: '', k: '', d: '', tc: '' },
    draw: completeOrder,
  }),
});
