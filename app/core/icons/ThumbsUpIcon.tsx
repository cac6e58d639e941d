/*
 * A solid raised thumb in two pieces: the cuff ends at x 6.6 and the hand starts at 7.6, which
 * leaves a gap.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function ThumbsUpIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M10.89 3.59l-3.2 7.2a1 1 0 0 0-.09 .41v8.8a1 1 0 0 0 1 1h8.9q1.11 0 1.91-.71 .74-.66 .97-1.67a1 1 0 0 0 0-.04l1.2-6.48q.24-1.22-.57-2.18-.79-.92-2.01-.92h-4.03l.32-1.94a1 1 0 0 0 0-.04q.2-1.72-.77-2.86-.99-1.16-2.72-1.16a1 1 0 0 0-.91 .59ZM2 11v9a1 1 0 0 0 1 1h2.6a1 1 0 0 0 1-1v-9a1 1 0 0 0-1-1h-2.6a1 1 0 0 0-1 1Z"
    />
  );
}
