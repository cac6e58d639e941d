/*
 * Draws a framed arrow as one path. The even-odd rule empties the inner square, leaving a frame
 * 1.33 thick, and fills the arrow inside it again.
 */
import { Path, Svg } from 'react-native-svg';

export function ExternalLinkIcon() {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
      <Path
        d="M3 0h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3h-10a3 3 0 0 1-3-3v-10a3 3 0 0 1 3-3ZM3.03 1.33h9.94a1.7 1.7 0 0 1 1.7 1.7v9.94a1.7 1.7 0 0 1-1.7 1.7h-9.94a1.7 1.7 0 0 1-1.7-1.7v-9.94a1.7 1.7 0 0 1 1.7-1.7ZM6.3 4.3h4.7a.7 .7 0 0 1 .7 .7v4.7a.7 .7 0 0 1-1.4 0v-3.01l-4.91 4.9a.7 .7 0 0 1-.98-.98l4.9-4.91h-3.01a.7 .7 0 0 1 0-1.4Z"
        fill="black"
        fillRule="evenodd"
      />
    </Svg>
  );
}
