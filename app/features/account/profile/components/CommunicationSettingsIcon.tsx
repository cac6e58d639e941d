import { Glyph, type IconProps } from '#/core/icons/Glyph';

/** An open envelope. */
export const CommunicationSettingsIcon = ({ style }: Pick<IconProps, 'style'>) => (
  <Glyph
    style={style}
    line="M3.5 9.5v9a1.5 1.5 0 0 0 1.5 1.5h14a1.5 1.5 0 0 0 1.5-1.5v-9L12 3.5ZM3.5 9.8l8.5 5.7 8.5-5.7"
  />
);
