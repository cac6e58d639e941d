import { type IconProps, Glyph } from './Glyph';

export function CalendarIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M7 4h-2.8a1.7 1.7 0 0 0-1.7 1.7v14.6a1.7 1.7 0 0 0 1.7 1.7h15.6a1.7 1.7 0 0 0 1.7-1.7v-14.6a1.7 1.7 0 0 0-1.7-1.7h-2.8v-1a1 1 0 0 0-2 0v1h-6v-1a1 1 0 0 0-2 0ZM5 9.8h14-14ZM6 11v6.8a.5 .5 0 0 0 .5 .5h11a.5 .5 0 0 0 .5-.5v-6.8a.5 .5 0 0 0-.5-.5h-11a.5 .5 0 0 0-.5 .5Z"
    />
  );
}
