import { View, type ViewStyle } from 'react-native';

import { getIsLoyaltyGPCEnabled, getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { RoundedRightArrowIcon } from '#/core/icons/RoundedRightArrowIcon';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';

const faint: ViewStyle = { opacity: 0.2 };

/** Says that a section's title leads to more of it. */
export const ShowAllArrow = ({ isFaint }: { isFaint: boolean }) => {
  const hasChevron = useAppSelector(getIsLoyaltyGPCEnabled);
  const isStoreCardV2 = useAppSelector(getStoreCardRedesignV2);
  return (
    <View style={isFaint && faint}>
      {hasChevron ? (
        <ChevronIcon color={palette.black} size={20} />
      ) : (
        <RoundedRightArrowIcon
          lineColor={palette.white}
          backgroundColor={palette.black}
          isStoreCardV2={isStoreCardV2}
        />
      )}
    </View>
  );
};
