/** "#RGB" or "#RRGGBB" as four numbers from 0 to 1: red, green, blue and alpha. */
export const hexToUnitColour = (color: unknown): number[] => {
  if (typeof color !== 'string' || (color.length !== 4 && color.length !== 7)) {
    throw new Error(`Invalid Hex Color: '${String(color)}'`);
  }
  const digits = color.replace('#', '');
  const size = digits.length / 3;
  const channels = [0, 1, 2].map(index => {
    const part = digits.slice(index * size, (index + 1) * size);
    return parseInt(size === 1 ? part + part : part, 16) / 255;
  });
  return [...channels, 1];
};
