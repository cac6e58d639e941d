import { PNG } from 'pngjs';

import type { LottieDocument } from '#/platform/views/lottie.types';
import { withoutPictureFiles } from '#/platform/views/withoutPictureFiles';
import { cardActivateAnimation } from './cardActivateAnimation';
import { cardActivateAnimationGB } from './cardActivateAnimationGB';
import { ghostCardHelpAnimation1 } from './ghostCardHelpAnimation1';
import { ghostCardHelpAnimation2 } from './ghostCardHelpAnimation2';
import { ghostCardHelpAnimation3 } from './ghostCardHelpAnimation3';

type Layer = { ind: number; nm: string; parent?: number; refId?: string; td?: number; tt?: number };
type Asset = { id: string; w?: number; h?: number; e?: number; p?: string; layers?: Layer[] };

const animations: Record<string, LottieDocument> = {
  cardActivateAnimation,
  cardActivateAnimationGB,
  ghostCardHelpAnimation1,
  ghostCardHelpAnimation2,
  ghostCardHelpAnimation3,
};
const assetsOf = (name: string) => (animations[name].assets ?? []) as Asset[];

test.each(Object.keys(animations))('%s refers only to what it holds', name => {
  const assets = assetsOf(name);
  // A picture that isn't embedded doesn't ship, so no layer may ask for it.
  const held = assets.filter(asset => asset.layers || asset.e === 1).map(asset => asset.id);
  expect(new Set(held).size).toBe(held.length);

  const compositions = [animations[name].layers as Layer[], ...assets.map(a => a.layers ?? [])];
  for (const layers of compositions) {
    const places = layers.map(layer => layer.ind);
    expect(new Set(places).size).toBe(places.length);
    layers.forEach((layer, index) => {
      expect([...held, undefined]).toContain(layer.refId);
      expect([...places, undefined]).toContain(layer.parent);
      expect(Boolean(layer.tt)).toBe(Boolean(layers[index - 1]?.td));
    });
  }
});

test.each(Object.keys(animations).filter(name => name.startsWith('ghost')))(
  'the pictures inside %s have the size they claim',
  name => {
    for (const { p, e, w, h } of assetsOf(name)) {
      if (e !== 1 || !p) continue;
      const png = PNG.sync.read(Buffer.from(p.split(',')[1], 'base64'));
      expect([png.width, png.height]).toEqual([w, h]);
    }
  },
);

test("the browser's player gets the embedded pictures and the compositions, but no file to fetch", () => {
  const given = withoutPictureFiles(ghostCardHelpAnimation1).assets as Asset[];
  const left = assetsOf('ghostCardHelpAnimation1').filter(asset => !given.includes(asset));
  expect(left.map(asset => asset.p)).toEqual(['animation_500_radio.gif']);
});
