/** Milliseconds that the server's clock is ahead of the device's; absent until the first good answer. */
export let localOffsetTime: number | undefined;

/** Takes the HTTP date of an answer. The first one that can be read settles the offset. */
export const calibrateLocalTime = (date: string | null) => {
  if (!date || localOffsetTime) return;
  const serverTime = Date.parse(date);
  if (!Number.isNaN(serverTime)) localOffsetTime = serverTime - Date.now();
};

/** The device's own time until the server's is known. */
export const serverNow = () => Date.now() + (localOffsetTime ?? 0);
