import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

export interface TimeLeft {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

type Look = 'normal' | 'danger' | 'quiet';

const DANGER_HOURS = 12;

const BOX: Record<Look, ViewStyle> = { normal: s.bg_black, danger: s.bg_white, quiet: s.bg_gray96 };
const LETTERS: Record<Look, TextStyle[]> = {
  normal: [s.f7, s.white],
  danger: [s.f7, s.accessory5],
  quiet: [s.f6, s.black],
};

const box = { width: 0.65 * sizes.w3 };

const CountdownTextBox = ({ text, type = 'normal' }: { text: string; type?: Look }) => (
  <View style={[box, s.br3, s.pv1, s.mr1, BOX[type]]}>
    <LMText allowFontScaling={false} numberOfLines={1} style={[s.b, s.tc, LETTERS[type]]}>
      {text}
    </LMText>
  </View>
);

interface Props extends TimeLeft {
  /** Stays the same until the end. */
  isQuiet?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const CountdownText = ({ days, hours, minutes, seconds, isQuiet, style, testID }: Props) => {
  const parts = [t('ads.daysLeft', { days }), `${hours}h`, `${minutes}m`, `${seconds}s`];
  const [first, second, third] = days > 0 ? parts : parts.slice(1);
  const isUrgent = days === 0 && hours < DANGER_HOURS;
  const type = isQuiet ? 'quiet' : isUrgent ? 'danger' : 'normal';
  return (
    <View role="timer" style={[s.flx_row, style]} testID={testID}>
      <CountdownTextBox text={first} type={type} />
      <CountdownTextBox text={second} type={type} />
      <CountdownTextBox text={third} type={type} />
    </View>
  );
};
