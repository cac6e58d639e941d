/*
 * Draws the backgrounds that stand behind goods, from a room's wall, glow and floor colours.
 * Height is negative y, measured up from the floor line at 0. Shapes are listed from back to
 * front, and several run below 0 or far to the sides, where the caller's floor and picture edge
 * cut them off.
 */
import type { Motif } from '../settings';
import { lighter, mix } from './paint';
import { box, dot, oval, path, stroke, times } from './shapes';

interface Colours {
  wall: string;
  glow: string;
  floor: string;
}

/**
 * `height` includes the round top, so it must be at least `radius`: 200 and 520 give straight
 * sides up to -320 and a crown at -520.
 */
const arch = (x: number, radius: number, height: number, fill: string) =>
  path(`M${x - radius} 0V${radius - height}a${radius} ${radius} 0 0 1 ${radius * 2} 0V0z`, fill);

/**
 * The two boxes meet at `y` without overlapping; being translucent, they would show a brighter
 * patch where they crossed.
 */
const cloud = (x: number, y: number) =>
  box(x, y, 150, 36, '#ffffff99', 18) + box(x + 40, y - 24, 76, 24, '#ffffff99', 12);

/** What stands behind the goods. The origin is where the wall meets the floor, behind the middle one. */
export const MOTIFS: Record<Motif, (colours: Colours) => string[]> = {
  arch: ({ wall, glow }) => [
    times(5, index => arch((index - 2) * 400, 130, 380, mix(wall, glow, 0.13))),
    arch(0, 226, 546, mix(wall, glow, 0.3)),
    arch(0, 200, 520, glow),
  ],
  // The rays start at the sun's centre and turn about it, so the disc drawn last hides their tips.
  // The extra 15 degrees keeps a ray from pointing straight up.
  sun: ({ wall, glow }) => [
    times(
      12,
      index =>
        `<path d="M0-250-130-1500h260z" transform="rotate(${index * 30 + 15} 0 -250)" fill="${mix(wall, glow, 0.08)}"/>`,
    ),
    dot(0, -250, 236, glow),
  ],
  // Radii fall from 690 to 290 while the share of glow rises from .05 to .29, so the rings
  // brighten inwards.
  rings: ({ wall, glow }) => [
    times(5, index => dot(0, -230, 690 - index * 100, mix(wall, glow, 0.05 + index * 0.06))),
    dot(0, -230, 216, glow),
  ],
  // The panels reach 86 and 100 below the line, so a floor drawn over them hides their lower
  // rounded corners.
  stripes: ({ wall, glow }) => [
    times(41, index => box(index * 64 - 1296, -900, 32, 900, mix(wall, glow, 0.07))),
    box(-214, -514, 428, 600, mix(wall, glow, 0.35), 48),
    box(-200, -500, 400, 600, glow, 36),
  ],
  window: ({ wall, glow }) => [
    path('M210-480 900-160V0H210z', mix(wall, glow, 0.2)),
    box(-224, -514, 448, 434, lighter(glow, 0.7), 14),
    box(-210, -500, 420, 406, glow, 6),
    path('M-210-190q110-90 220-20t200-30v146h-420z', mix(glow, wall, 0.3)),
    dot(120, -410, 40, mix(glow, '#f6c15c', 0.5)),
    stroke('M-70-500v406M70-500v406M-210-330h420', lighter(glow, 0.7), 9),
    box(-244, -88, 488, 16, lighter(glow, 0.7), 6),
  ],
  hills: ({ wall, glow, floor }) => [
    dot(150, -400, 110, glow),
    cloud(-330, -440),
    cloud(380, -330),
    path(
      'M-1300 0v-200l300-130 280 170 260-120 130 70 170-150 260 220 240-140 260 170 300-160 400 200V0z',
      mix(wall, floor, 0.3),
    ),
    oval(-520, 20, 800, 160, mix(wall, floor, 0.6)),
    oval(560, 30, 760, 150, mix(wall, floor, 0.75)),
  ],
  // One repeat is 160 wide, so 18 cover 2880 units. Each row starts 40 further left and 58 lower,
  // which staggers the crests, and takes less blue: .75, .5, .25.
  waves: ({ wall, glow }) => [
    dot(0, -290, 200, glow),
    cloud(-400, -420),
    cloud(250, -470),
    times(3, index =>
      path(
        `M${-1340 - index * 40} ${-170 + index * 58}${'q40 26 80 0 40 26 80 0'.repeat(18)}V0H-1400z`,
        mix(wall, '#1f7fa6', 0.75 - index * 0.25),
      ),
    ),
  ],
};
