export const withoutHost = (text: string) => text.replaceAll(/https?:\/\/[^/]*/g, '');

/** A screen gets no foreign address out of a link, not even an escaped one. */
export const stripHosts = (options: Partial<Record<string, string>>) =>
  Object.fromEntries(
    Object.entries(options).map(([key, value]) => [key, value && withoutHost(value)]),
  );
