/*
 * Draws an orange zigzag of fixed size; its 4-wide pen stays between y 2 and 12.
 */
import { Path, Svg } from 'react-native-svg';

export function JaggedLine() {
  return (
    <Svg width={140} height={14} viewBox="0 0 140 14" fill="none">
      <Path
        d="M3 9L21 4L33 10L54 4L68 10L90 4L104 10L137 4"
        stroke="#F4643B"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
