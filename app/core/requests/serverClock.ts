/** Milliseconds that the server's clock is ahead of the device's; absent until the first good answer. */
export let localOffsetTime: number | undefined;

let latestDate = 0;

/**
 * Takes the HTTP date of each good answer: the device's clock may be set right at any time. A date that isn't later
 * than the last comes from a cache.
 */
export const calibrateLocalTime = (date: string | null) => {
  const serverTime = Date.parse(date ?? '');
  if (!(serverTime > latestDate)) return;
  latestDate = serverTime;
  localOffsetTime = serverTime - Date.now();
};

/** The device's own time until the server's is known. */
export const serverNow = () => Date.now() + (localOffsetTime ?? 0);
