/*
 * Draws the time left as three small boxes, leaving out the seconds while there are days and the
 * days once there are none. It keeps no clock: the caller passes new numbers for each tick.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '../../i18n/I18n';
import { LMText } from '../../sharedComponents/text/LMText';
import { s, sizes } from '../../styles/tachyons';

export interface TimeLeft {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

type Look = 'normal' | 'danger';

/**
 * With no days left, 11 hours gives the danger look and 12 still the normal one.
 */
const DANGER_HOURS = 12;

const box = { width: 0.65 * sizes.w3 };

export const CountdownTextBox = ({ text, type = 'normal' }: { text: string; type?: Look }) => (
  <View style={[box, s.br3, s.pv1, s.mr1, type === 'danger' ? s.bg_white : s.bg_black]}>
    <LMText
      allowFontScaling={false}
      numberOfLines={1}
      style={[s.b, s.tc, s.f7, type === 'danger' ? s.accessory5 : s.white]}
    >
      {text}
    </LMText>
  </View>
);

interface Props extends TimeLeft {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const CountdownText = ({ days, hours, minutes, seconds, style, testID }: Props) => {
  const parts = [t('ads.daysLeft', { days }), `${hours}h`, `${minutes}m`, `${seconds}s`];
  // With 2 days, 5 hours, 7 minutes and 9 seconds the boxes hold the days text, 5h and 7m. With 0
  // days they hold 5h, 7m and 9s.
  const [first, second, third] = days > 0 ? parts : parts.slice(1);
  const type = days === 0 && hours < DANGER_HOURS ? 'danger' : 'normal';
  return (
    <View role="timer" style={[s.flx_row, style]} testID={testID}>
      <CountdownTextBox text={first} type={type} />
      <CountdownTextBox text={second} type={type} />
      <CountdownTextBox text={third} type={type} />
    </View>
  );
};
