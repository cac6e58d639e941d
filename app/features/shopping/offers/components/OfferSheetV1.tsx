/*
 * Lays out an offer as a card with picture, store name, scrolling text and logo, followed by the
 * terms and one button. It works from an already converted offer, so stores of the directory and
 * of the feed can share it. A press on the button logs the outgoing link and then hands an opening
 * to `onOpen`; the screen that renders the sheet does the tracking and the opening.
 */
import { useNavigation } from '@react-navigation/native';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { getOfferTermsExtraText } from '#/core/featureFlags/fieldSelectors';
import {
  getInAppBrowserEnabled,
  getOfferTermsExtraTextEnabled,
} from '#/core/featureFlags/selectors';
import { sentenceCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';
import { logOutgoingLink } from '#/features/shopping/stores/opening/storeEvents';
import { CachedImage } from '#/platform/views/cachedImage';
import type { OfferOpening } from '../logOfferClick';
import type { OfferSheetProps } from '../types';

interface Props {
  offer: OfferSheetProps;
  teaser?: string | null;
  ctaTitle?: string | null;
  context?: string;
  onOpen: (opening: OfferOpening) => void;
}

/**
 * Taken once at load. At a height of 844 the body may grow to 683 before it scrolls.
 */
const { width, height } = Dimensions.get('window');
const LINE_HEIGHT = getLineHeightForFont('f6');
/**
 * A width of 390 gives 167. If a line were 20 high, the text would be cut at 160, which is eight
 * whole lines, and the remaining 7 would stay blank.
 */
const TEXT_BOX_HEIGHT = Math.floor((width * 3) / 7);

const styles = StyleSheet.create({
  body: { maxHeight: Math.floor(height * 0.81) },
  textBox: { height: TEXT_BOX_HEIGHT },
  // A longer text scrolls, and shows whole lines only.
  text: { flexGrow: 0, maxHeight: Math.floor(TEXT_BOX_HEIGHT / LINE_HEIGHT) * LINE_HEIGHT },
  logoRow: { height: 48 },
  button: { borderRadius: 12 },
});

/** The first design, for a store of either shape. */
export const OfferSheetV1 = ({ offer, teaser, ctaTitle, context, onOpen }: Props) => {
  const navigation = useNavigation();
  const openedWithInAppBrowser = useAppSelector(getInAppBrowserEnabled);
  // With the flag off this is `false`, which renders nothing, and the text is not even looked up.
  const extraTerms = useAppSelector(
    state => getOfferTermsExtraTextEnabled(state) && getOfferTermsExtraText(state),
  );
  const shopNow = () => {
    // Uses `||`, so an empty offer link falls back to the store's own as a missing one does.
    logOutgoingLink(offer.offerUrl || offer.storeUrl);
    // The title is a fixed name for analytics and stays the same when `ctaTitle` changes what the
    // button shows. Replacing the current route puts the browser where the sheet was, so going
    // back does not return to the sheet.
    onOpen({ context, openedWithInAppBrowser, title: 'Shop now', shouldReplaceCurrentRoute: true });
  };
  return (
    <LMBottomSheet
      navigation={navigation}
      title={teaser ?? undefined}
      hidePill
      showCloseButton
      delayAnimationValue={50}
    >
      <ScrollView alwaysBounceVertical={false} style={styles.body}>
        <View style={[s.flx_row, s.bg_white, s.ba, s.b__strokeGray, s.br4, s.of_hidden]}>
          {offer.isSUPStore ? null : (
            <View style={[s.w_50, s.bg_gray94]} testID="offerPicture">
              <CachedImage
                source={{ uri: offer.mainImage }}
                resizeMode="cover"
                style={StyleSheet.absoluteFill}
              />
            </View>
          )}
          <View style={[s.flx_i, s.ph3, s.pt3, s.pb2]}>
            <LMText style={[s.b, s.f5, s.mb1]}>{offer.storeName}</LMText>
            <View style={styles.textBox}>
              <ScrollView
                nestedScrollEnabled
                alwaysBounceVertical={false}
                showsVerticalScrollIndicator={false}
                style={styles.text}
              >
                <LMText style={s.f6}>{offer.offerText}</LMText>
              </ScrollView>
            </View>
            <View style={[s.aife, s.jcfe, styles.logoRow]}>
              <LMStoreLogo imageUri={offer.logo} storeName={offer.storeName} />
            </View>
          </View>
        </View>
        {offer.offerTerms ? (
          <LMText style={[s.f8, s.gray50, s.mt3]}>{offer.offerTerms}</LMText>
        ) : null}
        {extraTerms ? <LMText style={[s.f8, s.gray50, s.tc, s.mt2]}>{extraTerms}</LMText> : null}
        <LMButton type="primary" semiRounded onPress={shopNow} style={[s.mv3, styles.button]}>
          {ctaTitle ? sentenceCase(ctaTitle) : t('shop.offer.defaultOfferModalButton')}
        </LMButton>
      </ScrollView>
    </LMBottomSheet>
  );
};
