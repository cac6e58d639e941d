import { TouchableOpacity } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { BackIcon } from '#/core/icons/BackIcon';
import { palette } from '#/core/styles/palette';
import { HIT_SLOP } from '../buttons/hitSlop';
import { LMBottomSheetHeader } from './LMBottomSheetHeader';

export const LMBottomSheetBackHeader = ({ onBackPress }: { onBackPress?: () => void }) => (
  <LMBottomSheetHeader>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('sharedComponents.back')}
      hitSlop={HIT_SLOP}
      onPress={onBackPress}
    >
      <BackIcon color={palette.black} />
    </TouchableOpacity>
  </LMBottomSheetHeader>
);
