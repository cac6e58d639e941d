import { type IconProps, Glyph } from './Glyph';

export function BankIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M12.56 2.74l8.5 4.5a1.2 1.2 0 0 1-.56 2.26h-17a1.2 1.2 0 0 1-.56-2.26l8.5-4.5a1.2 1.2 0 0 1 1.12 0ZM7.7 11.5v4.5a1.2 1.2 0 0 1-2.4 0v-4.5a1.2 1.2 0 0 1 2.4 0ZM13.2 11.5v4.5a1.2 1.2 0 0 1-2.4 0v-4.5a1.2 1.2 0 0 1 2.4 0ZM18.7 11.5v4.5a1.2 1.2 0 0 1-2.4 0v-4.5a1.2 1.2 0 0 1 2.4 0ZM3 19a.8 .8 0 0 1 .8-.8h16.4a.8 .8 0 0 1 .8 .8v1.4a.8 .8 0 0 1-.8 .8h-16.4a.8 .8 0 0 1-.8-.8Z"
    />
  );
}
