/*
 * Draws the filled tag icon, 22 in size unless told otherwise.
 */
import type { IconProps } from '../../icons/Glyph';
import { TagFilledIcon } from '../../icons/TagFilledIcon';

export const BadgeIcon = ({ size = 22, style }: IconProps) => (
  <TagFilledIcon size={size} style={style} />
);
