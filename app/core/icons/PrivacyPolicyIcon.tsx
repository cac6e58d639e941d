/*
 * A solid page with a slanted upper right corner and three rounded bars for text, the first
 * shorter than the other two.
 */
import { type IconProps, Glyph } from './Glyph';

export function PrivacyPolicyIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M14 2.1h-8a1.4 1.4 0 0 0-1.4 1.4v17a1.4 1.4 0 0 0 1.4 1.4h12.5a1.4 1.4 0 0 0 1.4-1.4v-12.5a1.4 1.4 0 0 0-.41-.99l-4.5-4.5a1.4 1.4 0 0 0-.99-.41ZM9.3 8.1h2.4a.9 .9 0 0 1 0 1.8h-2.4a.9 .9 0 0 1 0-1.8ZM9.3 11.8h5.9a.9 .9 0 0 1 0 1.8h-5.9a.9 .9 0 0 1 0-1.8ZM9.3 15.5h5.9a.9 .9 0 0 1 0 1.8h-5.9a.9 .9 0 0 1 0-1.8Z"
    />
  );
}
