import { type IconProps, Glyph } from './Glyph';

export function CameraIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M3 9a2 2 0 0 1 2-2h2.2c.6 0 1.1-.3 1.5-.8l.9-1.3c.3-.6.9-.9 1.5-.9h1.8c.6 0 1.2.3 1.5.9l.9 1.3c.4.5.9.8 1.5.8H19a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2ZM8.5 13.2a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0 -7 0Z"
    />
  );
}
