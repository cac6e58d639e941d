/*
 * Measures a logo and derives the width of its box; until a size arrives, or if measuring fails,
 * the last width stays, at first 42.
 */
import { useEffect, useState } from 'react';
import { Image, PixelRatio } from 'react-native';

export const LOGO_HEIGHT = 34;
const NARROWEST = 42;
const WIDEST = 84;

export const logoWidthFor = (width: number, height: number) =>
  width > WIDEST || height > LOGO_HEIGHT
    ? Math.min((width * LOGO_HEIGHT) / height, WIDEST)
    : Math.max(width, NARROWEST);

export const useLogoWidth = (logo?: string) => {
  const [width, setWidth] = useState(NARROWEST);
  useEffect(() => {
    if (!logo) return undefined;
    // A slow answer for an earlier logo must not overwrite the width of the present one.
    let isCurrent = true;
    const density = PixelRatio.get();
    Image.getSize(
      logo,
      (across, down) => isCurrent && setWidth(logoWidthFor(across / density, down / density)),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [logo]);
  return width;
};
