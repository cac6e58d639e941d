const DECIMALS = { KB: 0, MB: 1, flows: 0, requests: 0, times: 2 };

const print = (mark: string, measure: string, value: string, rest: string) =>
  console.log(`${mark} ${measure.padEnd(52)} ${value.padStart(11)}   ${rest}`.trimEnd());

/** Prints a figure beside its bar. A missed one makes the process end with 1. */
export const hold = (
  measure: string,
  value: number,
  bar: number,
  unit: keyof typeof DECIMALS,
  note = '',
) => {
  const figure = value.toFixed(DECIMALS[unit]);
  const isKept = Number(figure) <= bar;
  if (!isKept) process.exitCode = 1;
  print(isKept ? '✓' : '✗', measure, `${figure} ${unit}`, `at most ${bar}`.padEnd(15) + note);
};
