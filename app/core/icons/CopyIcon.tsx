/*
 * Draws two overlapping sheets as one filled path; the rear one is cut back to leave a gap of 1.3
 * around the front one.
 */
import { Path, Svg } from 'react-native-svg';

export function CopyIcon() {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
      <Path
        d="M9.1 0h-7.6a1.5 1.5 0 0 0-1.5 1.5v7.6a1.5 1.5 0 0 0 1.5 1.5h7.6a1.5 1.5 0 0 0 1.5-1.5v-7.6a1.5 1.5 0 0 0-1.5-1.5ZM9.1 11.9h-3.7v2.6a1.5 1.5 0 0 0 1.5 1.5h7.6a1.5 1.5 0 0 0 1.5-1.5v-7.6a1.5 1.5 0 0 0-1.5-1.5h-2.6v3.7q0 1.16-.82 1.98-.82 .82-1.98 .82Z"
        fill="black"
        fillRule="evenodd"
      />
    </Svg>
  );
}
