/*
 * Draws an invented town as SVG from nothing but the centre and the size. `planTown` walks over
 * the blocks, then the rivers, near the centre and gathers one path for each kind of thing;
 * `MapPlane` paints those paths in order, tilted around the middle. Whatever looks random is
 * computed from block numbers counted in the world's points, so drawing the same centre again
 * gives the same town.
 */
import { G, Path, Rect, Svg } from 'react-native-svg';

import type { Point } from './mapProjection.web';

interface Props {
  /** The place in the middle, in the world's points. */
  centre: Point;
  width: number;
  height: number;
}

const LAND = '#EEEDE8';
const HOUSES = '#E1DFD8';
/**
 * Also the river banks: the river path is drawn 38 wide in this colour and then 22 wide in
 * `WATER`, which leaves 8 points of green on each side.
 */
const PARK = '#CBE5C3';
const WATER = '#B4D5F0';
const STREET = '#FFFFFF';
const AVENUE = '#FBE9B7';
/**
 * Shows as a rim one point wide, since the same path is drawn again in `AVENUE`, 6 wide over 8.
 */
const AVENUE_EDGE = '#EBCF8B';

const BLOCK = { width: 52, height: 36 };
const TILT_DEGREES = -16;
const BLOCKS_BETWEEN_AVENUES = 6;
const RIVERS_APART = 330;

/** Between 0 and 1, and always the same for one block. */
const chance = (column: number, row: number, draw = 0) => {
  // Taking away the floor leaves the fraction, for negative waves too: -2.3 gives 0.7. Another
  // `draw` gives the same block a separate number.
  const wave = Math.sin(column * 12.9898 + row * 78.233 + draw * 37.719) * 43_758.5453;
  return wave - Math.floor(wave);
};

/**
 * Numbers of the steps that cover middle ± reach. For 100, 60 and 52 it gives 0 to 4, which is 0
 * to 208 points for a range of 40 to 160; the two extra steps make up for rounding the first one
 * down.
 */
const stepsAround = (middle: number, reach: number, step: number) => {
  const first = Math.floor((middle - reach) / step);
  return Array.from({ length: Math.ceil((2 * reach) / step) + 2 }, (_, index) => first + index);
};

const rectangle = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}h${width}v${height}h${-width}Z`;

/** Paths around (0, 0), which is the centre. */
const planTown = (centre: Point, reach: number) => {
  const { width, height } = BLOCK;
  const town = { houses: '', parks: '', streets: '', avenues: '', rivers: '' };
  for (const column of stepsAround(centre.x, reach, width)) {
    for (const row of stepsAround(centre.y, reach, height)) {
      // The number of the block fixes its place in the world; taking away the centre only moves it
      // into the picture.
      const x = column * width - centre.x;
      const y = row * height - centre.y;
      if (chance(column, row) < 0.1) town.parks += rectangle(x, y, width, height);
      else {
        // The first house is 10 to 26 points wide and the second takes the rest. With 18, they
        // span 6 to 24 and 27 to 46 of the block's 52, so a gap of 3 and the outer margins of 6
        // stay the same.
        const first = 10 + 16 * chance(column, row, 1);
        town.houses += rectangle(x + 6, y + 6, first, height - 12);
        town.houses += rectangle(
          x + 9 + first,
          y + 6,
          width - 15 - first,
          10 + 14 * chance(column, row, 2),
        );
      }
      // Every sixth line is an avenue and has no gaps; of the other pieces about one in seven is
      // left out.
      const addRoad = (path: string, place: number, draw: number) => {
        if (place % BLOCKS_BETWEEN_AVENUES === 0) town.avenues += path;
        else if (chance(column, row, draw) > 0.14) town.streets += path;
      };
      // Each block adds only its top and left sides; the neighbours' roads close the other two.
      addRoad(`M${x} ${y}h${width}`, row, 3);
      addRoad(`M${x} ${y}v${height}`, column, 4);
    }
  }
  for (const river of stepsAround(centre.y, reach, RIVERS_APART)) {
    // The wave is computed from the world's x and moved by the centre afterwards, so a river keeps
    // its course when the centre changes. It strays at most 56 points from its line.
    const points = stepsAround(centre.x, reach, 8).map(step => {
      const x = step * 8;
      const y = river * RIVERS_APART + 44 * Math.sin(x / 95 + river) + 12 * Math.sin(x / 41);
      return `${x - centre.x} ${y - centre.y}`;
    });
    town.rivers += `M${points.join('L')}`;
  }
  return town;
};

/** A made-up town in place of map tiles: each place on earth has its own streets. */
export const MapPlane = ({ centre, width, height }: Props) => {
  // Half the diagonal reaches the corners at any tilt: 300 by 400 gives 250.
  const town = planTown(centre, Math.hypot(width, height) / 2);
  return (
    <Svg height={height} width={width}>
      <Rect fill={LAND} height={height} width={width} />
      <G
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
        transform={`translate(${width / 2} ${height / 2}) rotate(${TILT_DEGREES})`}
      >
        <Path d={town.houses} fill={HOUSES} />
        <Path d={town.parks} fill={PARK} />
        <Path d={town.streets} stroke={STREET} strokeWidth={4} />
        <Path d={town.rivers} stroke={PARK} strokeWidth={38} />
        <Path d={town.rivers} stroke={WATER} strokeWidth={22} />
        <Path d={town.avenues} stroke={AVENUE_EDGE} strokeWidth={8} />
        <Path d={town.avenues} stroke={AVENUE} strokeWidth={6} />
      </G>
    </Svg>
  );
};
