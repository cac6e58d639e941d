export const entriesByKey = <Value>(record: Record<string, Value>) =>
  Object.keys(record)
    .toSorted()
    .map(key => [key, record[key]] as const);
