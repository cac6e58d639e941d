/*
 * Draws a thin gray chevron, fixed in size and colour.
 */
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';

export const RowChevron = () => <ChevronIconThin color={palette.gray40} size={16} />;
