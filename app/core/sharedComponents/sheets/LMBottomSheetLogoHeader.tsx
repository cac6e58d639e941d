import { LMLogo } from '../logos/LMLogo';
import { LMBottomSheetHeader } from './LMBottomSheetHeader';

export const LMBottomSheetLogoHeader = ({ onClosePress }: { onClosePress?: () => void }) => (
  <LMBottomSheetHeader onClosePress={onClosePress}>
    <LMLogo style={{ width: 82 }} />
  </LMBottomSheetHeader>
);
