import { darker, lighter } from '../shop/pictures/paint';
import { box, dot, moved, path, stroke, svg, times } from '../shop/pictures/shapes';
import { type ChallengeName, goalOf } from './challenges';

const INKS: Record<ChallengeName, string> = {
  foursome: '#3447c2',
  pair: '#c24b2e',
  running: '#1f7a4d',
  won: '#8a3b9c',
  missed: '#1b6f8f',
  latePayment: '#a35a00',
};

const PARTY = ['#ffd7c2', '#a8c8ff', '#edf9de', '#b7edff', '#ffe08a'];

/** On a circle around 0, 0. */
const around = (index: number, count: number, radius: number) => {
  const angle = (index / count) * 2 * Math.PI - Math.PI / 2;
  return [Math.cos(angle) * radius, Math.sin(angle) * radius] as const;
};

/** A shopping bag with a star. */
const bag = (ink: string) =>
  stroke('M-9 -8v-5a9 9 0 0 1 18 0v5', ink, 3.4) +
  path('M-19 -9h38l3 30a5 5 0 0 1-5 5h-34a5 5 0 0 1-5-5z', ink) +
  path('M0 -4l3.4 7 7.6 1.1-5.5 5.4 1.3 7.6L0 13.5l-6.8 3.6 1.3-7.6L-11 4.1l7.6-1.1z', '#ffe08a');

/** A medal 90 wide, with a bead for each place in the team. */
const medal = (name: ChallengeName) => {
  const ink = INKS[name];
  const places = goalOf(name);
  return (
    dot(0, 0, 45, ink) +
    dot(0, 0, 40.5, lighter(ink, 0.2)) +
    dot(0, 0, 30, '#ffffff') +
    times(places, index => {
      const [x, y] = around(index, places, 35.5);
      return dot(x, y, 4.6, PARTY[index % PARTY.length]);
    }) +
    moved('translate(0 -3) scale(.86)', bag(darker(ink, 0.1)))
  );
};

const ribbons = (ink: string) =>
  path('M-26 20l-10 34 13-4 8 10 9-32z', ink) + path('M26 20l10 34-13-4-8 10-9-32z', ink);

const trophy = (name: ChallengeName, ink = darker(INKS[name], 0.25)) => ribbons(ink) + medal(name);

const confetti = times(80, index => {
  const x = ((index * 0.618) % 1) * 1200;
  const y = (index / 80) * 630;
  const scrap = box(-11, -5, 22, 10, PARTY[index % PARTY.length], 4);
  return moved(`translate(${x} ${y}) rotate(${(index * 47) % 180})`, scrap);
});

const person = (colour: string) =>
  dot(0, 0, 62, '#ffffff') +
  dot(0, 0, 56, colour) +
  dot(0, -14, 19, '#15181f') +
  path('M-34 34a34 30 0 0 1 68 0 56 56 0 0 1-68 0z', '#15181f');

const freePlace = dot(0, 0, 62, '#ffffff') + stroke('M-20 0h40M0 -20v40', '#15181f', 9);

const invitation = (name: ChallengeName) => {
  const places = Math.min(goalOf(name), 5);
  return (
    box(0, 0, 1200, 630, lighter(INKS[name], 0.78)) +
    moved('translate(600 230) scale(4)', medal(name)) +
    times(places, index =>
      moved(
        `translate(${600 + (index - (places - 1) / 2) * 150} 520)`,
        index === 0 ? person(PARTY[0]) : freePlace,
      ),
    )
  );
};

const success = (name: ChallengeName) =>
  box(0, 0, 1200, 630, darker(INKS[name], 0.35)) +
  confetti +
  moved('translate(600 285) scale(4.6)', trophy(name, lighter(INKS[name], 0.45)));

const DRAWINGS = {
  badge: (name: ChallengeName) => svg(90, 100, moved('translate(45 50)', medal(name))),
  trophy: (name: ChallengeName) => svg(90, 100, moved('translate(45 42) scale(.9)', trophy(name))),
  invitation: (name: ChallengeName) => svg(1200, 630, invitation(name)),
  success: (name: ChallengeName) => svg(1200, 630, success(name)),
};

export type ChallengePicture = keyof typeof DRAWINGS;

export const drawChallenge = (picture: string, name: string) =>
  Object.hasOwn(DRAWINGS, picture) && Object.hasOwn(INKS, name)
    ? DRAWINGS[picture as ChallengePicture](name as ChallengeName)
    : undefined;
