import { StyleSheet, View } from 'react-native';

import { escapeHtml } from '#/core/helpers/escapeHtml';
import { t } from '#/core/i18n/I18n';
import { LocationIcon } from '#/core/icons/LocationIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getOfferConditions } from '../getOfferConditions';
import { regionalText } from '../regionalText';
import type { CashbackOffer } from '../types';
import { CashBackConditionRow } from './CashBackConditionRow';
import { MembershipBadge } from './MembershipBadge';
import { PicturePage } from './PicturePage';

interface Props {
  offer: CashbackOffer;
  merchantId: string;
  context?: string;
  isActivating: boolean;
  /** It may have been activated since it was loaded. */
  isFetching: boolean;
  onPressCloseButton: () => void;
  onPressPayButton: () => void;
  onPressActivateButton: () => void;
}

const LINK_STYLE = {
  a: {
    color: palette.black,
    textDecorationLine: 'underline',
    textDecorationColor: palette.black,
  },
} as const;

const Picture = ({ backgroundUrl, logoUrl }: CashbackOffer) => (
  <View style={[s.bg_gray94, styles.picture]}>
    {backgroundUrl ? (
      <LMLoadingImage
        resizeMode="cover"
        source={{ uri: backgroundUrl }}
        style={[s.w_100, s.h_100]}
      />
    ) : null}
    {logoUrl ? (
      <View style={[s.bg_white, s.aic, s.jcc, s.br3, s.of_hidden, styles.logo]}>
        <LMStoreLogo displayError={false} imageUri={logoUrl} size={60} />
      </View>
    ) : null}
  </View>
);

const MerchantTerms = ({ merchantName, termsAndConditions }: CashbackOffer) => (
  <>
    <View style={styles.band} />
    <LMText
      I18nId="cashback.offerDetail.merchantTermsAndConditions"
      interpolationValues={{ merchantName }}
      style={[s.f6, s.b, s.mb1]}
    />
    <LMText style={[s.f7, s.gray50]}>{termsAndConditions}</LMText>
  </>
);

export const OfferDetail = ({
  offer,
  merchantId,
  context,
  isActivating,
  isFetching,
  onPressCloseButton,
  onPressPayButton,
  onPressActivateButton,
}: Props) => {
  const country = useAppSelector(getCountryCode);
  const { merchantName, status } = offer;
  const isAvailable = status === 'AVAILABLE';
  const isBusy = isActivating || isFetching;
  const availableLabel = isActivating ? 'activatingBtn' : 'activateBtn';

  const openLocations = () =>
    NavigationService.navigate('cashbackLocationsBottomSheet', {
      merchantId,
      merchantName,
      logParams: { context },
    });

  return (
    <PicturePage
      closeButtonStyle={[s.bg_white, s.br3]}
      footer={
        <>
          <LMButton
            I18nId={`cashback.offerDetail.${isAvailable ? availableLabel : 'payBtn'}`}
            disabled={isBusy}
            onPress={isAvailable ? onPressActivateButton : onPressPayButton}
            semiRounded
            suffix={
              isBusy ? (
                <LMLoadingLogo color={palette.white} height={16} style={s.ml2} width={24} />
              ) : null
            }
            testID="offerButton"
            type="primary-dark"
          />
          <LMText I18nId="cashback.offerDetail.terms" style={[s.f8, s.gray50, s.mt2]} />
        </>
      }
      onClose={onPressCloseButton}
      picture={<Picture {...offer} />}
      style={s.bg_white}
    >
      {offer.isMembershipExclusive ? (
        <MembershipBadge I18nId="cashback.offerDetail.membershipExclusive" style={s.mb2} />
      ) : null}
      <LMTitleText>{offer.title}</LMTitleText>
      <LMText style={[s.f6, s.mt2]}>{regionalText('cashback.offerDetail.description')}</LMText>
      {getOfferConditions(offer, country).map(({ key, icon, label }) => (
        <CashBackConditionRow key={key} hide={!label} icon={icon} label={label} />
      ))}
      <CashBackConditionRow
        content={
          <LMHtmlText
            fontSize={sizes.f6}
            html={t(
              `cashback.offerDetail.${offer.isLocationSpecific ? 'selectLocations' : 'closestLocations'}`,
              { merchantName: escapeHtml(merchantName) },
            )}
            lineHeight={s.lh_f6}
            onLinkPress={openLocations}
            tagsStyles={LINK_STYLE}
          />
        }
        icon={<LocationIcon />}
      />
      {country === 'AU' && offer.termsAndConditions ? <MerchantTerms {...offer} /> : null}
    </PicturePage>
  );
};

const styles = StyleSheet.create({
  picture: { aspectRatio: 396 / 235 },
  logo: {
    position: 'absolute',
    left: sizes.ph3,
    bottom: 36 + sizes.pa2,
    width: 64,
    height: 64,
    borderWidth: 1,
    borderColor: palette.gray80,
  },
  band: {
    height: 8,
    backgroundColor: palette.gray96,
    marginHorizontal: -sizes.ph3,
    marginVertical: sizes.pa3,
  },
});
