import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Rect } from 'react-native-svg';

import { ProportionalBox } from './ProportionalBox';

export type CardMarkProps = { style?: StyleProp<ViewStyle>; testID?: string };

type Props = CardMarkProps & {
  ground: string;
  accent: string;
  /** Centre lines of the brand's name. */
  name: string;
  weight: number;
};

/** A small payment card in a brand's colour with the brand's name on it. */
export function CardMark({ ground, accent, name, weight, ...box }: Props) {
  return (
    <ProportionalBox viewBox={[40, 24]} {...box}>
      <Rect width={40} height={24} rx={3} fill={ground} />
      <Path d="M0 19h40v2a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3Z" fill={accent} fillRule="evenodd" />
      <Path
        d={name}
        stroke="white"
        strokeWidth={weight}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </ProportionalBox>
  );
}
