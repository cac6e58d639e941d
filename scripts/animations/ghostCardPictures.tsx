import type { ReactNode } from 'react';

import { centredLettering, lettering } from '../drawing/lettering';
import type { Picture } from '../drawing/renderPictures';

const INK = '#15181F';
const QUIET = '#616773';
const LINE = '#D2D6DE';
const PRIMARY = '#A8C8FF';

type Word = {
  text: string;
  x: number;
  y: number;
  height: number;
  colour?: string;
  weight?: number;
};

function Word({ text, x, y, height, colour = INK, weight = height / 6 }: Word) {
  return (
    <path
      d={lettering(text, { x, y, height })}
      stroke={colour}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}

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

const button = (width: number, height: number, text: string, letters: number) =>
  picture(
    width,
    height,
    <>
      <rect width={width} height={height} rx={height / 4} fill={INK} />
      <path
        d={centredLettering(text, { x: width / 2, y: (height + letters) / 2, height: letters })}
        stroke="white"
        strokeWidth={letters / 6}
        strokeLinecap="round"
        strokeLinejoin="round"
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

const instalmentRow = (height: number, ring: string, title: string) =>
  row(
    900,
    height,
    <>
      <circle cx={82} cy={75} r={34} stroke="#E6EEFF" strokeWidth={13} />
      <path d={ring} stroke="#2B62C9" strokeWidth={13} strokeLinecap="round" />
      <Word text={title} x={150} y={94} height={40} />
      <Word text="$25" x={760} y={94} height={40} />
    </>,
  );

const steps: readonly (readonly Picture[])[] = [
  [
    fingertip,
    picture(449, 69, <Word text="Checkout" x={6} y={60} height={52} />),
    row(597, 150, <Word text="Credit card" x={130} y={93} height={38} colour={QUIET} />),
    row(597, 150, <Word text="Gift card" x={130} y={93} height={38} colour={QUIET} />),
    row(903, 172, <Word text="Buy now. Pay later" x={140} y={110} height={50} />, INK),
  ],
  [
    picture(337, 62, <Word text="Total" x={6} y={54} height={46} colour={QUIET} />),
    picture(326, 149, <Word text="$100" x={10} y={114} height={80} />),
    picture(326, 152, <Word text="- $15" x={10} y={114} height={80} colour={QUIET} />),
    row(1135, 114, <Word text="Discount" x={40} y={76} height={42} colour={QUIET} />),
    button(800, 299, 'Confirm', 92),
  ],
  [
    picture(219, 30, <Word text="4 payments" x={3} y={24} height={20} colour={QUIET} />),
    instalmentRow(149, 'M82 41A34 34 0 0 1 116 75', 'Today'),
    instalmentRow(152, 'M82 41A34 34 0 0 1 82 109', 'In 2 weeks'),
    button(893, 142, 'Complete order', 46),
  ],
];

/** The inline images of each step, by step and id, in the order of its asset list. */
export const pictures: Record<string, Picture> = Object.fromEntries(
  steps.flatMap((images, step) => images.map((image, index) => [`${step}/image_${index}`, image])),
);
