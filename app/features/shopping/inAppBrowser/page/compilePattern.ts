/** Expressions come from flags and callers. One that doesn't compile gives nothing. */
export const compilePattern = (pattern: string) => {
  try {
    return new RegExp(pattern);
  } catch {
    return undefined;
  }
};
