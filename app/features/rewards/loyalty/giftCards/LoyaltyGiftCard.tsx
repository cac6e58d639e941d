import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { addToQuery } from '#/core/helpers/url';
import { LockAltIcon } from '#/core/icons/LockAltIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { randomUUID } from '#/platform/security/randomUUID';
import { getGiftCardTieringEnabled, getIsEligibleForGiftCard, getIsEnrolled } from '../selectors';
import type { LoyaltyGiftCardItem } from '../types';
import { askToJoinForGiftCards } from './askToJoinForGiftCards';
import { GiftCardPicture } from './GiftCardPicture';
import { GiftCardTierChip } from './GiftCardTierChip';
import { GIFT_CARD_IMAGE_RATIO, GIFT_CARD_WIDTH_CAROUSEL } from './sizes';

interface Props {
  giftCard: LoyaltyGiftCardItem;
  /** The consumer's tier doesn't buy it yet. */
  locked: boolean;
  screenContext: string;
  width?: number;
}

export const LoyaltyGiftCard = memo(function LoyaltyGiftCard({
  giftCard,
  locked,
  screenContext,
  width = GIFT_CARD_WIDTH_CAROUSEL,
}: Props) {
  const isEnrolled = useAppSelector(getIsEnrolled);
  const isEligible = useAppSelector(getIsEligibleForGiftCard);
  const isTiered = useAppSelector(getGiftCardTieringEnabled);
  const { id, merchantName, tierLevel, link } = giftCard;

  const open = () => {
    const sessionId = randomUUID();
    amplitudeClient.logEventWithProps('Loyalty - Gift Card - Pressed', {
      giftCardId: id,
      giftCardMerchant: merchantName,
      giftCardLocked: locked,
      userIsEnrolled: isEnrolled,
      screenContext,
      iab_token: sessionId,
    });
    if (isEnrolled) openLinkingURL({ url: addToQuery(link, 'hide_navigation', 'true'), sessionId });
    else askToJoinForGiftCards(screenContext);
  };

  return (
    <Pressable
      accessibilityRole="button"
      disabled={isEnrolled && (locked || !isEligible)}
      onPress={open}
      style={{ width }}
      testID="loyaltyGiftCard"
    >
      {({ pressed }) => (
        <>
          <View
            style={[
              s.br4,
              s.of_hidden,
              styles.tile,
              { height: width * GIFT_CARD_IMAGE_RATIO },
              pressed && s.b__black,
            ]}
          >
            <View style={[s.absolute_fill, locked && styles.faint]}>
              <GiftCardPicture giftCard={giftCard} width={width} />
              {/* Always there: a browser counts no click on what goes as the mouse button rises. */}
              <View style={[s.absolute_fill, pressed && s.bg_primaryDark]} />
            </View>
            {isTiered && locked ? <GiftCardTierChip tier={tierLevel} /> : null}
          </View>
          <View style={[s.flx_row, s.aic, s.mt1]}>
            {locked ? <LockAltIcon size={16} style={s.mr1} /> : null}
            <LMText numberOfLines={1} style={[s.f6, s.b, s.flx_i]}>
              {merchantName}
            </LMText>
          </View>
        </>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tile: { borderWidth: 1, borderColor: palette.white },
  faint: { opacity: 0.3 },
});
