/*
 * Draws the small grey chevron shared by the rows.
 */
import { ChevronIconThin } from '../../../icons/ChevronIconThin';
import { palette } from '../../../styles/palette';

export const RowChevron = () => <ChevronIconThin color={palette.gray40} size={16} />;
