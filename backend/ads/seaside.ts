/**
 * Draws one frame of a looping beach scene as SVG text. Small helpers turn positions and angles
 * into markup, and drawSeaside works out the moving values from the time alone, so the same time
 * gives the same frame. Movements make whole numbers of turns in a loop, which lets the last frame
 * run into the first without a jump. Parts are listed from back to front, because later elements
 * cover earlier ones.
 */
export const SEASIDE = { width: 720, height: 416, seconds: 8 };

const TURN = 2 * Math.PI;

/**
 * The y is the mean height, rise the swing above and below it, and length the distance between two
 * crests. A growing phase moves the crests to the left, a falling one to the right.
 */
const wave = (y: number, rise: number, length: number, phase: number, fill: string) => {
  // The 61 points stand 12 apart, so they span x from 0 to 720, the width of the scene. With y
  // 288, rise 8, length 240 and phase 0, x 60 is a quarter turn and gives 296.0.
  const points = Array.from({ length: 61 }, (_, step) => {
    const x = step * 12;
    return `L${x} ${(y + rise * Math.sin((x / length) * TURN + phase)).toFixed(1)}`;
  });
  // The path starts and ends at 416, the height of the scene, so the fill reaches the bottom edge.
  // A change of SEASIDE needs the same change here and in the number of points.
  return `<path d="M0 416${points.join('')}V416z" fill="${fill}"/>`;
};

const cloud = (x: number, y: number, scale: number) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" fill="#fff" opacity=".85" d="M0 0a16 16 0 0 1 14-22 24 24 0 0 1 45-6 19 19 0 0 1 25 28z"/>`;

/**
 * The wings meet at (x, y) and both tips lie flap above it. The scene passes 3 + 3 * swing, which
 * stays between 0 and 6.
 */
const gull = (x: number, y: number, flap: number) =>
  `<path d="M${x - 13} ${y - flap}q8-7 13 ${flap}q5-${7 + flap} 13 ${-flap}" fill="none" stroke="#22314f" stroke-width="2.5" stroke-linecap="round"/>`;

const boat = (x: number, y: number, tilt: number) =>
  `<g transform="translate(${x} ${y}) rotate(${tilt})">` +
  '<path d="M2-96V-10H54z" fill="#fffaf0"/><path d="M-4-80V-10H-40z" fill="#e8705a"/>' +
  '<path d="M-48-4H58L42 16H-34z" fill="#22314f"/></g>';

const parasol = (tilt: number) =>
  `<g transform="translate(168 384) rotate(${tilt})">` +
  '<rect x="-3.5" y="-212" width="7" height="212" rx="3" fill="#fffaf0"/>' +
  '<path d="M-112-142a112 68 0 0 1 224 0z" fill="#c9364a"/>' +
  '<path d="M-68-142a68 68 0 0 1 136 0z" fill="#fffaf0"/>' +
  '<path d="M-24-142a24 68 0 0 1 48 0z" fill="#c9364a"/></g>';

/**
 * The shadow follows x but stays on the ground at 392. With a radius of 26, a ball at y 366 just
 * touches it.
 */
const ball = (x: number, y: number, spin: number) =>
  `<ellipse cx="${x}" cy="392" rx="24" ry="5" fill="#c99b62" opacity=".6"/>` +
  `<g transform="translate(${x} ${y}) rotate(${spin})"><circle r="26" fill="#fffaf0"/>` +
  '<path d="M0 0V-26A26 26 0 0 1 22.500-13z" fill="#c9364a"/><path d="M0 0 22.500 13A26 26 0 0 1 0 26z" fill="#f0b943"/>' +
  '<path d="M0 0-22.500 13A26 26 0 0 1-22.500-13z" fill="#22797d"/><circle r="4" fill="#fffaf0"/></g>';

const TOWEL_AND_BAG =
  '<path d="M196 366h170l34 32H214z" fill="#22797d"/><path d="M228 366h20l22 32h-21zM316 366h20l29 32h-21z" fill="#fffaf0"/>' +
  '<path d="M84 338c0-30 36-30 36 0" fill="none" stroke="#22314f" stroke-width="5"/>' +
  '<path d="M68 334h68l-7 56H75z" fill="#f0b943"/><path d="M70.300 352h63.400l-1.400 11H71.700z" fill="#fffaf0"/>';

/** A beach at one moment of a loop; `time` runs from 0 to 1. */
export const drawSeaside = (time: number) => {
  // Here times is the number of full swings in a loop and must be whole for the ends to meet. The
  // shift is a part of a turn: 0.25 starts the swing at 1 instead of 0.
  const swing = (times: number, shift = 0) => Math.sin((time * times + shift) * TURN);
  const { width, height } = SEASIDE;
  // The last wave has a fixed phase, so it stands still as the sand. Math.abs turns the ball's
  // three swings into six bounces, between y 366 and 312.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    '<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#7fc1e0"/><stop offset=".55" stop-color="#fdeed0"/></linearGradient>',
    '<rect width="100%" height="100%" fill="url(#sky)"/>',
    `<circle cx="400" cy="128" r="${76 + 6 * swing(2)}" fill="#fff6d6" opacity=".55"/><circle cx="400" cy="128" r="52" fill="#f8cd5c"/>`,
    cloud(60 + 22 * swing(1), 88, 1.1),
    cloud(560 - 26 * swing(1), 132, 0.8),
    gull(270 + 20 * swing(1), 70 + 6 * swing(2), 3 + 3 * swing(8)),
    gull(312 + 20 * swing(1), 48 + 6 * swing(2, 0.3), 3 + 3 * swing(8, 0.4)),
    wave(222, 3, 120, time * TURN * 2, '#3c9db5'),
    boat(540 + 36 * swing(1), 238 + 3 * swing(3), 4 * swing(3, 0.25)),
    wave(252, 6, 180, -time * TURN * 2, '#2787a3'),
    wave(288, 8, 240, time * TURN * 3, '#62bcc9'),
    wave(320 + 6 * swing(2), 6, 300, -time * TURN, '#f4fbfa'),
    wave(342, 5, 620, 1, '#efd29e'),
    TOWEL_AND_BAG,
    parasol(9 + 1.5 * swing(2)),
    ball(490 + 40 * swing(1), 366 - 54 * Math.abs(swing(3)), 360 * time),
    '</svg>',
  ].join('');
};
