/*
 * Holds the fixed colours and derives the shades of a product colour. `paintOf` gives a drawing
 * its palette, in which `body` is a link to an SVG definition named after the colour. `gradientOf`
 * writes such a definition, and the two must agree on that id or the body loses its fill.
 */
import { COLOURS, type Colour } from '../colours';

export const GOLD = '#dfb25a';
export const DARK_GOLD = '#b98836';
export const WOOD = '#c8935c';
export const DARK_WOOD = '#94633a';
export const INK = '#272a33';
export const PAPER = '#fffaf1';
export const STEEL = '#b4bac5';
export const LEAF = '#4f9463';
export const DARK_LEAF = '#34734f';
/**
 * The last two hex digits are opacity, so what lies beneath shows through. `mix` reads the first
 * six digits and drops them.
 */
export const SHINE = '#ffffff55';
export const SHADE = '#1a102022';

interface Paint {
  /** Lit from the left. */
  body: string;
  flat: string;
  dark: string;
  light: string;
  accent: string;
}

/** Drawn on a grid of 200, standing on the line 180; clothes hang from the point 100, 4. */
export type Drawing = (paint: Paint) => string[];

/**
 * Both colours must be written as # and six hex digits, and `share`, the part taken from `other`,
 * must lie from 0 to 1. Black and white at .5 give 127.5, rounded to 128, hence #808080.
 */
export const mix = (one: string, other: string, share: number) => {
  const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  const channels = [1, 3, 5].map(at =>
    Math.round(channel(one, at) * (1 - share) + channel(other, at) * share),
  );
  return `#${channels.map(value => value.toString(16).padStart(2, '0')).join('')}`;
};

export const darker = (colour: string, share: number) => mix(colour, '#2a1420', share);
export const lighter = (colour: string, share: number) => mix(colour, '#fffaf0', share);

export const paintOf = (colour: Colour): Paint => {
  const { main, accent } = COLOURS[colour];
  return {
    body: `url(#${colour})`,
    flat: main,
    dark: darker(main, 0.26),
    light: lighter(main, 0.35),
    accent,
  };
};

/** What a paint's `body` refers to. */
export const gradientOf = (colour: Colour) => {
  const { main } = COLOURS[colour];
  return (
    `<linearGradient id="${colour}" x2="1" y2=".35"><stop stop-color="${lighter(main, 0.14)}"/>` +
    `<stop offset=".5" stop-color="${main}"/><stop offset="1" stop-color="${darker(main, 0.14)}"/></linearGradient>`
  );
};
