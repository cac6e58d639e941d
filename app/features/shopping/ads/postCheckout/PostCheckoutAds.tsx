/*
 * Shows partner offers in a bottom sheet after a purchase, and closes the sheet by itself if none
 * have loaded in five seconds. Mounting starts the timer and then requests the placement; the load
 * callback cancels the timer, removes the spinner and logs the view. Closing also cancels the
 * timer and logs the exit. The timer ref is shared by these steps and doubles as the sign that the
 * sheet is still waiting.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { isIOS } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { useAppStore } from '#/core/state/hooks';
import {
  OffersView,
  type OffersViewHandle,
  runOffersPlacement,
} from '#/platform/services/postCheckoutOffers';
import { getOfferAttributes } from './offerAttributes';
import { getOfferEventProperties } from './offerEventProperties';
import type { PostCheckoutPurchase } from './types';

type Props = PostCheckoutPurchase & Pick<ScreenProps, 'navigation'>;

const VIEW_NAME = 'RoktEmbeddedExperience';
const PLACEHOLDER = 'RoktEmbedded1';
const LOAD_TIMEOUT = 5000;
/**
 * Measured once, when the module loads, so a later change of window size has no effect. A window
 * 800 high gives 440 on iOS and 520 elsewhere.
 */
const HEIGHT = Dimensions.get('window').height * (isIOS ? 0.55 : 0.65);

export const PostCheckoutAds = ({ navigation, ...purchase }: Props) => {
  const store = useAppStore();
  const sheet = useRef<LMBottomSheetHandle>(null);
  const offers = useRef<OffersViewHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLoading, setIsLoading] = useState(true);

  const log = (event: string) =>
    amplitudeClient.logEventWithProps(event, getOfferEventProperties(store.getState(), purchase));

  // Resetting the ref matters as much as clearing the timeout: handleLoad reads undefined as "no
  // longer waiting", and a stale id would let late offers count as viewed.
  const stopWaiting = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };

  const handleLoad = useEffectEvent(() => {
    // A repeated callback, or one that comes after the sheet was closed or unmounted, stops here,
    // so one opening logs at most one view.
    if (timer.current === undefined) return;
    stopWaiting();
    setIsLoading(false);
    log('ROKT - advertisement - viewed');
  });

  const runPlacement = useEffectEvent(() => {
    // The timer must exist before the placement is requested, or a callback that came at once
    // would be ignored.
    timer.current = setTimeout(() => sheet.current?.closeBottomSheet(), LOAD_TIMEOUT);
    const attributes = getOfferAttributes(store.getState(), purchase);
    // The view's ref is already attached when effects run, because OffersView is rendered during
    // loading too and not just after it.
    runOffersPlacement(VIEW_NAME, attributes, { [PLACEHOLDER]: offers.current }, () =>
      handleLoad(),
    );
    // Handed back through the effect as its cleanup, so unmounting cancels the timer as well.
    return stopWaiting;
  });
  useEffect(() => runPlacement(), []);

  return (
    <LMBottomSheet
      ref={sheet}
      delayAnimationValue={50}
      hidePill
      navigation={navigation}
      onClose={() => {
        stopWaiting();
        // Logged for a close by hand and for one by the timer, whether or not offers were seen.
        log('ROKT - Advertisement - Exit');
      }}
      showCloseButton
      title={t('postCheckoutAds.title')}
      titleLines={2}
    >
      <ScrollView
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={styles.area}
      >
        {isLoading ? (
          <View style={styles.spinner}>
            <LMActivityIndicator />
          </View>
        ) : null}
        <OffersView ref={offers} placeholderName={PLACEHOLDER} />
      </ScrollView>
    </LMBottomSheet>
  );
};

/**
 * Equal minimum and maximum heights keep the sheet from jumping when offers load, and the absolute
 * spinner takes no room from the offers view beneath it.
 */
const styles = StyleSheet.create({
  area: { minHeight: HEIGHT, maxHeight: HEIGHT },
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 24 },
  spinner: { position: 'absolute', top: 96, alignSelf: 'center' },
});
