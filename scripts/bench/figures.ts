/** The least value that this share of all keeps within. */
const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1];

export const median = (values: number[]) => percentile(values, 0.5);

/** What else the machine does only adds to a figure, so the lower ones tell more. */
export const lowerQuartile = (values: number[]) => percentile(values, 0.25);
