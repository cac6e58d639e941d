import { fontFamilies } from '#/core/styles/fontFamilies';
import { palette } from '#/core/styles/palette';

/** How the charts letter their points. */
export const getKitChartTheme = () => ({
  label: { fill: palette.gray40, fontFamily: fontFamilies.regular },
});
