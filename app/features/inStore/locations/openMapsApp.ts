import { isIOS } from '#/core/helpers/platform';
import { captureException } from '#/platform/measuring/crashReporting';
import { openURL } from '#/platform/system/linking';

export const openMapsApp = (
  latitude?: number | null,
  longitude?: number | null,
  label?: string | null,
) => {
  if (!latitude || !longitude) return;
  const point = `${latitude},${longitude}`;
  const name = encodeURIComponent(label ?? '');
  openURL(isIOS ? `maps:0,0?q=${name}@${point}` : `geo:0,0?q=${point}(${name})`).catch(
    captureException,
  );
};
