/*
 * Draws a challenge's logo scaled to fit one fixed box; a null customLogo becomes undefined, which
 * leaves the image without an address.
 */
import { sizes } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import type { GroupPointChallenge } from '../../types';

const size = { width: sizes.f4 + sizes.f5, height: sizes.f3 + sizes.f5 };

export const ChallengeLogo = ({ customLogo }: Pick<GroupPointChallenge, 'customLogo'>) => (
  <CachedImage resizeMode="contain" source={{ uri: customLogo ?? undefined }} style={size} />
);
