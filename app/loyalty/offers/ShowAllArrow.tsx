/*
 * Draws the mark beside a section title, as a chevron or a round arrow depending on a feature
 * flag. The store card flag reaches the round arrow alone, so it changes nothing while the chevron
 * is on show.
 */
import { View, type ViewStyle } from 'react-native';

import { getIsLoyaltyGPCEnabled, getStoreCardRedesignV2 } from '../../featureFlags/selectors';
import { ChevronIcon } from '../../icons/ChevronIcon';
import { RoundedRightArrowIcon } from '../../icons/RoundedRightArrowIcon';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';

const faint: ViewStyle = { opacity: 0.2 };

/** Says that a section's title leads to more of it. */
export const ShowAllArrow = ({ isFaint }: { isFaint: boolean }) => {
  const hasChevron = useAppSelector(getIsLoyaltyGPCEnabled);
  const isStoreCardV2 = useAppSelector(getStoreCardRedesignV2);
  // When not faint the style is `false`, which React Native ignores, so the icon keeps full
  // opacity.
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
