const [lane, lanes] = (process.env.LANE ?? '1/1').split('/').map(Number);

/** LANE, as in "2/6", takes a share of a file: every sixth part, from the second on. */
export const isInLane = (index: number) => index % lanes === lane - 1;
