import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { I18n, t } from '#/core/i18n/I18n';
import { CardIcon } from '#/core/icons/CardIcon';
import { MoneyTimeIcon } from '#/core/icons/MoneyTimeIcon';
import { PromoWalletIcon } from '#/core/icons/PromoWalletIcon';
import { OptInPicture } from '#/core/images/cashback/OptInPicture';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getCashbackTermsUrl } from '#/features/account/legal/legalAddresses';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { hideCashbackSoftNotification, updateCashbackLoaded } from '../actions';
import { CashBackRow } from '../components/CashBackRow';
import { PicturePage } from '../components/PicturePage';
import { regionalText } from '../regionalText';
import { getIsEnrolled } from '../selectors';
import { tellOffersReady } from '../toasts';

const PICTURE_HEIGHT = 240;
const LINK_TAGS = /<\/?a\b[^>]*>/g;

const Terms = () => {
  const country = useAppSelector(getCountryCode);
  const terms = regionalText('cashback.optIn.modal.termsAndConditions');
  if (!terms) return null;
  // Australia has no page for them, so its words lead nowhere.
  const hasPage = Boolean(getCashbackTermsUrl(country, I18n.currentLocale()));
  return (
    <View style={s.mt2}>
      {country === 'AU' ? (
        <LMText I18nId="cashback.optIn.modal.termsAndConditionsTitle" style={[s.f7, s.b]} />
      ) : null}
      <LMHtmlText
        color={palette.gray50}
        containerStyle={country === 'US' && s.tc}
        fontSize={sizes.f8}
        html={hasPage ? terms : terms.replace(LINK_TAGS, '')}
        lineHeight={s.lh_f8}
        onLinkPress={() => NavigationService.navigate('cashbackTermsWebView')}
      />
    </View>
  );
};

/** Tells the consumer that they have joined. The card tab behind it waits until it is closed. */
export const CashbackOptInModal = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const areOffersReady = useAppSelector(getIsEnrolled);
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);

  useEffect(() => {
    dispatch(hideCashbackSoftNotification());
  }, [dispatch]);

  const close = () => {
    if (!navigation.isFocused()) return;
    dispatch(updateCashbackLoaded());
    if (areOffersReady) dispatch(tellOffersReady());
    navigation.goBack();
  };
  useBackButton(close);

  return (
    <PicturePage
      footer={
        <>
          <LMButton
            I18nId={`cashback.optIn.modal.${areOffersReady ? 'offersReady' : 'noOffersReady'}`}
            onPress={close}
            semiRounded
            type="primary-dark"
          />
          <Terms />
        </>
      }
      onClose={close}
      picture={
        <View style={{ height: PICTURE_HEIGHT + top, paddingTop: top, paddingBottom: sizes.pa4 }}>
          <OptInPicture />
        </View>
      }
      style={s.bg_primary}
    >
      <LMTitleText I18nId="cashback.optIn.modal.title" />
      <LMMarkupText style={[s.f6, s.mt2, s.mb2]}>
        {t('cashback.optIn.modal.description')}
      </LMMarkupText>
      <CashBackRow
        descriptionId="cashback.optIn.modal.offers.description"
        icon={<PromoWalletIcon />}
        titleId="cashback.optIn.modal.offers.title"
      />
      <CashBackRow
        descriptionId="cashback.optIn.modal.payWithCard.description"
        icon={<CardIcon />}
        titleId="cashback.optIn.modal.payWithCard.title"
        values={{ activeLMCardName }}
      />
      <CashBackRow
        descriptionId="cashback.optIn.modal.redeem.description"
        icon={<MoneyTimeIcon />}
        titleId="cashback.optIn.modal.redeem.title"
      />
    </PicturePage>
  );
};
