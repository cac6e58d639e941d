import { palette } from '#/core/styles/palette';

/** The ground of a tier's name. Other tiers have a grey one. */
export const TIER_COLOURS: Partial<Record<string, string>> = {
  Diamond: '#9CE7FF',
  Mint: palette.primary,
};
