import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

export const RowChevron = () => <ChevronIconThin color={palette.gray70} size={14} style={s.ml2} />;
