import { Circle, Path, Svg } from 'react-native-svg';

import { isShortPhone } from '#/core/helpers/screen';
import { palette } from '#/core/styles/palette';

/** A shield with a tick, among confetti. */
export const SuccessIllustration = () => {
  const size = isShortPhone ? 170 : 240;
  return (
    <Svg width={size} height={size} viewBox="0 0 220 220" aria-hidden>
      <Circle cx={110} cy={110} r={92} fill={palette.tertiary} />
      <Path d="M110 52l48 17v38c0 30-19 52-48 63-29-11-48-33-48-63V69z" fill={palette.secondary} />
      <Path d="M110 52v118c-29-11-48-33-48-63V69z" fill={palette.primaryDark} />
      <Path
        d="M89 109l15 15 28-31"
        fill="none"
        stroke={palette.white}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M186 20q2 14 16 16-14 2-16 16-2-14-16-16 14-2 16-16z" fill={palette.accessory2} />
      <Path d="M26 166q1 10 11 11-10 1-11 11-1-10-11-11 10-1 11-11z" fill={palette.primary} />
      <Circle cx={30} cy={40} r={7} fill={palette.deprecated_secondary} />
      <Circle cx={196} cy={176} r={6} fill={palette.accessory1} />
    </Svg>
  );
};
