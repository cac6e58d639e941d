import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { getCopyForMerchant } from '../../getCopyForMerchant';
import type { GhostCardMerchant } from '../../merchant';
import { MerchantLogo } from './MerchantLogo';
import { PlainSheet } from './PlainSheet';

interface Props {
  merchant: GhostCardMerchant;
  ref: RefObject<SheetHandle | null>;
}

export const GhostCardCheckoutTipBottomSheet = ({ merchant, ref }: Props) => (
  <PlainSheet ref={ref} enableHandlePanningGesture={false}>
    <View aria-hidden style={s.aic}>
      <MerchantLogo merchant={merchant} size={96} />
      <View style={[s.flx_row, s.aic, s.jcc, s.bg_primary, styles.badge]}>
        <LMText
          I18nId="ghostCard.browser.buyNowPayLaterButton"
          allowFontScaling={false}
          style={[s.b, s.tc, styles.label]}
        />
        <LumoraIcon style={styles.mark} />
      </View>
    </View>
    <LMText
      accessibilityRole="header"
      I18nId="ghostCard.checkoutTip.heading"
      style={[s.f4, s.b, s.mt4, s.mb2]}
    />
    <LMHtmlText
      html={
        getCopyForMerchant(
          'ghostCard.checkoutTip.description',
          merchant,
          'ghostCard.checkoutTip.description.default',
        ) ?? ''
      }
      fontSize={sizes.f5}
    />
    <LMButton
      semiRounded
      I18nId="ghostCard.checkoutTip.buttonText"
      onPress={() => ref.current?.close()}
      style={s.mt4}
    />
  </PlainSheet>
);

const styles = StyleSheet.create({
  badge: { width: 120, minHeight: 28, marginTop: -14, padding: 4, borderRadius: 7 },
  label: { flexShrink: 1, fontSize: 9, lineHeight: 11, marginRight: 4 },
  mark: { width: 11, height: 10 },
});
