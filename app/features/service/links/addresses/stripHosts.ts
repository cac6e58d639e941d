export const withoutHost = (text: string) => text.replaceAll(/https?:\/\/[^/]*/g, '');

/** In any letter case, and also an address that only appears once another, written into it, is gone. */
const withoutAddresses = (text: string): string => {
  const rest = text.replaceAll(/https?:\/\/[^/]*/gi, '');
  return rest === text ? text : withoutAddresses(rest);
};

/** A screen gets no foreign address out of a link, not even an escaped one. */
export const stripHosts = (options: Partial<Record<string, string>>) =>
  Object.fromEntries(
    Object.entries(options).map(([key, value]) => [key, value && withoutAddresses(value)]),
  );
