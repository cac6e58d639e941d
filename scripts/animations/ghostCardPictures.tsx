import type { ReactNode } from 'react';

import { lettering } from '../drawing/lettering';
import type { Picture } from '../drawing/renderPictures';

const INK = '#15181F';
const QUIET = '#616773';
const LINE = '#D2D6DE';
const PRIMARY = '#A8C8FF';

type Placed = { x: number; y: number; height: number; colour?: string };

/** A line of text, in whatever language. */
const Line = ({ x, y, height, colour = LINE, width }: Placed & { width: number }) => (
  <rect x={x} y={y} width={width} height={height} rx={height / 2} fill={colour} />
);

/** Drawn in fields of 24 by 24. */
const SIGNS = {
  bag: 'M5 8H19L20 21H4ZM8.5 11V7A3.5 3.5 0 0 1 15.5 7V11',
  card: 'M2.5 5H21.5V19H2.5ZM2.5 10H21.5',
  gift: 'M3 9H21V13H3ZM5 13V21H19V13M12 9V21M12 9C4 9 7 1 12 9C17 1 20 9 12 9',
  arrow: 'M3 12H21M14.5 5.5L21 12L14.5 18.5',
  calendar: 'M3 5H21V21H3ZM3 10H21M8 2.5V7M16 2.5V7',
  receipt: 'M5 2.5H19V21.5L15.5 19L12 21.5L8.5 19L5 21.5ZM9 8H15M9 13H15',
  percent:
    'M5 19L19 5M4.5 7A2.5 2.5 0 1 0 9.5 7A2.5 2.5 0 1 0 4.5 7M14.5 17A2.5 2.5 0 1 0 19.5 17A2.5 2.5 0 1 0 14.5 17',
  coin: 'M2.5 12A9.5 9.5 0 1 0 21.5 12A9.5 9.5 0 1 0 2.5 12M7 12A5 5 0 1 0 17 12A5 5 0 1 0 7 12',
  tick: 'M4 12.5L9.5 18L20 6.5',
};

const Sign = ({ name, x, y, height, colour = INK }: Placed & { name: keyof typeof SIGNS }) => (
  <path
    d={SIGNS[name]}
    transform={`translate(${x} ${y}) scale(${height / 24})`}
    stroke={colour}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

const Digits = ({ text, x, y, height, colour = INK }: Placed & { text: string }) => (
  <path
    d={lettering(text, { x, y, height })}
    stroke={colour}
    strokeWidth={height / 6}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

const picture = (width: number, height: number, content: ReactNode): Picture => ({
  width,
  height,
  drawing: (
    <svg width={width} height={height} fill="none">
      {content}
    </svg>
  ),
});

const row = (width: number, height: number, content: ReactNode, colour = LINE) =>
  picture(
    width,
    height,
    <>
      <rect x={3} y={3} width={width - 6} height={height - 6} rx={28} fill="white" />
      <rect
        x={3}
        y={3}
        width={width - 6}
        height={height - 6}
        rx={28}
        stroke={colour}
        strokeWidth={5}
      />
      {content}
    </>,
  );

const button = (width: number, height: number, sign: number) =>
  picture(
    width,
    height,
    <>
      <rect width={width} height={height} rx={height / 4} fill={INK} />
      <Sign
        name="tick"
        x={(width - sign) / 2}
        y={(height - sign) / 2}
        height={sign}
        colour="white"
      />
    </>,
  );

const fingertip = picture(
  109,
  109,
  <>
    <circle cx={54.5} cy={54.5} r={54} fill={PRIMARY} fillOpacity={0.55} />
    <circle cx={54.5} cy={54.5} r={34} fill={PRIMARY} />
  </>,
);

/** Neither how many there are nor how much each is: that differs by country. */
const instalmentRow = (height: number, number: string, title: number) =>
  row(
    900,
    height,
    <>
      <Sign name="calendar" x={44} y={36} height={78} colour="#2B62C9" />
      <Digits text={number} x={78} y={98} height={24} />
      <Line x={160} y={62} width={title} height={28} />
      <Sign name="coin" x={786} y={45} height={60} />
    </>,
  );

/** No words: the help is the same in every language. */
const steps: readonly (readonly Picture[])[] = [
  [
    fingertip,
    picture(
      449,
      69,
      <>
        <Sign name="bag" x={4} y={2} height={64} />
        <Line x={92} y={17} width={260} height={36} colour={QUIET} />
      </>,
    ),
    row(
      597,
      150,
      <>
        <Sign name="card" x={130} y={44} height={62} colour={QUIET} />
        <Line x={222} y={62} width={250} height={26} />
      </>,
    ),
    row(
      597,
      150,
      <>
        <Sign name="gift" x={130} y={44} height={62} colour={QUIET} />
        <Line x={222} y={62} width={190} height={26} />
      </>,
    ),
    row(
      903,
      172,
      <>
        <Sign name="bag" x={140} y={44} height={84} />
        <Sign name="arrow" x={262} y={56} height={60} />
        <Sign name="calendar" x={360} y={44} height={84} />
        <Line x={490} y={68} width={330} height={36} colour={INK} />
      </>,
      INK,
    ),
  ],
  [
    picture(
      337,
      62,
      <>
        <Sign name="receipt" x={2} y={1} height={60} colour={QUIET} />
        <Line x={80} y={16} width={210} height={30} colour={QUIET} />
      </>,
    ),
    picture(326, 149, <Digits text="100" x={40} y={114} height={80} />),
    picture(326, 152, <Digits text="- 15" x={40} y={114} height={80} colour={QUIET} />),
    row(
      1135,
      114,
      <>
        <Sign name="percent" x={40} y={27} height={60} colour={QUIET} />
        <Line x={126} y={44} width={230} height={26} />
      </>,
    ),
    button(800, 299, 170),
  ],
  [
    picture(
      219,
      30,
      <>
        <Sign name="calendar" x={1} y={1} height={28} colour={QUIET} />
        <Line x={42} y={7} width={130} height={16} colour={QUIET} />
      </>,
    ),
    instalmentRow(149, '1', 200),
    instalmentRow(152, '2', 270),
    button(893, 142, 86),
  ],
];

/** The inline images of each step, by step and id, in the order of its asset list. */
export const pictures: Record<string, Picture> = Object.fromEntries(
  steps.flatMap((images, step) => images.map((image, index) => [`${step}/image_${index}`, image])),
);
