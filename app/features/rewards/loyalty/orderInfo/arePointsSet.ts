/** Points come as a number or as a text, which may be formatted. */
export const arePointsSet = (points?: string | number) => !!points && Number(points) !== 0;
