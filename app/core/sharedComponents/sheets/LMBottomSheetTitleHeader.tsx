import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { LMBottomSheetHeader } from './LMBottomSheetHeader';

interface Props {
  title?: string;
  onClosePress?: () => void;
}

export const LMBottomSheetTitleHeader = ({ title, onClosePress }: Props) => (
  <LMBottomSheetHeader onClosePress={onClosePress}>
    <LMText accessibilityRole="header" numberOfLines={1} style={[s.f5, s.b, s.flx_i]}>
      {title}
    </LMText>
  </LMBottomSheetHeader>
);
