export type HeaderSource = Record<string, string | null | undefined>;

/**
 * Later headers win, absent ones are left out. Names are compared as HTTP does, without case: two spellings
 * of one name would reach the server as one header with both values.
 */
export const mergeHeaders = (...sources: (HeaderSource | undefined)[]): Record<string, string> => {
  const merged = new Map<string, [string, string]>();
  sources.forEach(source =>
    Object.entries(source ?? {}).forEach(([name, value]) => {
      if (value !== undefined && value !== null) merged.set(name.toLowerCase(), [name, value]);
    }),
  );
  return Object.fromEntries(merged.values());
};
