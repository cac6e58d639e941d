/*
 * Renders the second design of the sheet for both the directory and the feed. `useOfferSheet`
 * turns the route's parameters into an offer and its actions, and this component lays them out and
 * decides when the sheet closes. The banner with picture and buttons sits in the sheet's handle,
 * above a scrolling body. Until a store is known the conditions are left out and the button is
 * disabled.
 */
import { useRef } from 'react';
import { Dimensions, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { settings } from '#/core/config/settings';
import { getOfferTermsExtraTextEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { DrawnHandle, HandleContent } from '#/core/sharedComponents/sheets/DrawnHandle';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { OfferBanner } from '../components/OfferBanner';
import { OfferConditions } from '../components/OfferConditions';
import { HERO_HEIGHT } from '../components/OfferHero';
import { type OfferSheetParams, useOfferSheet } from '../useOfferSheet';

/**
 * Kept outside the component so that each render passes the same object.
 */
const OUTSIDE = { forceExternalBrowser: true };

export const OfferBottomSheetV2 = (params: OfferSheetParams) => {
  const { offer, copyCode, copyNotice, openOffer, share } = useOfferSheet(params);
  const hasCommissionLabel = useAppSelector(getOfferTermsExtraTextEnabled);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  // A ref changes at once, without waiting for a render, so a second quick press already sees it
  // and does nothing.
  const isLeaving = useRef(false);
  const shopNow = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    // The sheet has to go before the offer opens; in the other order, going back could close the
    // browser instead.
    goBack();
    openOffer();
  };

  const commission = hasCommissionLabel
    ? t('stores.commissionLabel', { appName: settings.appName })
    : '';
  // Keeps body and hero together within the screen. With a window of 844, a top inset of 47, a
  // hero of 200 and a bottom inset of 34 that exceeds `sizes.pb3`, 563 is left for the text.
  const maxHeight =
    Dimensions.get('window').height - top - HERO_HEIGHT - Math.max(bottom, sizes.pb3);
  // `handleComponent` takes a component, not an element, so the banner is handed over through
  // `HandleContent`. Panning on the content is off because the body scrolls by itself.
  return (
    <HandleContent value={<OfferBanner offer={offer} onShare={share} onClose={goBack} />}>
      <LMBottomSheetDynamicV2
        hasOwnScroll
        handleComponent={DrawnHandle}
        enableContentPanningGesture={false}
        style={s.ph0}
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={{ maxHeight }}
          contentContainerStyle={s.ph3}
        >
          <LMText accessibilityRole="header" semibold style={[s.f3, s.mt2]}>
            {offer.offerText}
          </LMText>
          {offer.offerCouponCode ? (
            <LMText I18nId="stores.affiliateOffers.couponInstructions" style={[s.f5, s.mt1]} />
          ) : null}
          {offer.storeId ? (
            <OfferConditions offer={offer} copyNotice={copyNotice} onCopy={() => void copyCode()} />
          ) : null}
          <LMButton
            I18nId="stores.featuresStores.shopNow"
            type="primary"
            semiRounded
            disabled={!offer.storeId}
            onPress={shopNow}
            style={[s.mt4, s.mb3]}
          />
          <LMHtmlText
            html={`${offer.offerTerms ?? ''} ${commission}`}
            fontSize={sizes.f8}
            lineHeight={s.lh_f8}
            color={palette.gray50}
            openLinkingURLProps={OUTSIDE}
          />
        </ScrollView>
      </LMBottomSheetDynamicV2>
    </HandleContent>
  );
};
