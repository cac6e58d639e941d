/** Milliseconds that the server's clock is ahead of the device's; absent until the first good answer. */
export let localOffsetTime: number | undefined;

/** Takes the HTTP date of each good answer: the device's clock may be set right at any time. */
export const calibrateLocalTime = (date: string | null) => {
  const serverTime = Date.parse(date ?? '');
  if (!Number.isNaN(serverTime)) localOffsetTime = serverTime - Date.now();
};

/** The device's own time until the server's is known. */
export const serverNow = () => Date.now() + (localOffsetTime ?? 0);
