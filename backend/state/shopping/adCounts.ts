/** By ad id, then by what was counted: "impression", "click", or a video's "metric-70". */
export const adCounts = new Map<number, Map<string, number>>();

export const countOf = (adId: number, what: string) => adCounts.get(adId)?.get(what) ?? 0;

export const count = (adId: number, what: string) => {
  const counts = adCounts.get(adId) ?? new Map<string, number>();
  adCounts.set(adId, counts.set(what, countOf(adId, what) + 1));
};
