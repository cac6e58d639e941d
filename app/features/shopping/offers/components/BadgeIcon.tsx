import type { IconProps } from '#/core/icons/Glyph';
import { TagFilledIcon } from '#/core/icons/TagFilledIcon';

export const BadgeIcon = ({ size = 22, style }: IconProps) => (
  <TagFilledIcon size={size} style={style} />
);
