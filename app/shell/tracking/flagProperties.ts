import type { FlagOverrides } from '#/core/featureFlags/types';

/**
 * What product analytics is told of the flags: the values as they were fetched, with the overrides applied.
 * A switched flag keeps its fields; a record takes the place of the fetched one.
 */
export const getMergeFFs = (
  fetched: Record<string, unknown>,
  overrides: FlagOverrides,
): Record<string, unknown> => {
  const merged = { ...fetched };
  for (const [flag, override] of Object.entries(overrides)) {
    const held = merged[flag];
    const fields = typeof held === 'object' && !Array.isArray(held) ? held : undefined;
    merged[flag] = typeof override === 'boolean' ? { ...fields, enabled: override } : override;
  }
  return merged;
};
