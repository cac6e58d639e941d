/**
 * Features that don't exist yet. Their steps after a login are skipped, so that nothing waits for an answer that
 * can't come. Whoever builds one takes its line out; the file goes with the last.
 */
const featuresToCome = new Set<string>(['promoEvents']);

export const isBuilt = (feature: string) => !featuresToCome.has(feature);
