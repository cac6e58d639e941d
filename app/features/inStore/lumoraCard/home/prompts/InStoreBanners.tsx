import { Image } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { CashbackIcon } from '#/core/icons/CashbackIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  LMActionDirection,
  LMActionTheme,
  LMActionType,
} from '#/core/sharedComponents/panels/LMMessage.types';
import { useAppDispatch } from '#/core/state/hooks';
import { captureException } from '#/platform/measuring/crashReporting';
import { openSettings } from '#/platform/system/linking';
import { setLumoraCardPin } from '../../actions';
import membershipCard from '../../images/lumora/en/membershipVisaCard.png';
import { type BannerContent, InStoreBanner, PICTURE_SIZE } from './InStoreBanner';
import { Prompts } from './types';
import { useGetPrompt } from './useGetPrompt';
import { WalletTile } from './WalletTile';

interface Props {
  activeLMCardName: string;
  noNearbyStore: boolean;
}

const square = { width: PICTURE_SIZE, height: PICTURE_SIZE };

const linkBelow = (text: string, onPress: () => void) => ({
  actions: [{ type: LMActionType.Link, text, onPress }],
});

const buttonBeside = (text: string, onPress: () => void) => ({
  actions: [{ type: LMActionType.Button, theme: LMActionTheme.Dark, text, onPress }],
  actionDirection: LMActionDirection.Horizontal,
});

export const InStoreBanners = ({ activeLMCardName, noNearbyStore }: Props) => {
  const dispatch = useAppDispatch();
  const prompt = useGetPrompt();
  if (prompt.type === Prompts.None) return null;

  const values = { activeLMCardName };
  const banners: Record<typeof prompt.type, () => BannerContent> = {
    [Prompts.Membership]: () => ({
      picture: <Image resizeMode="contain" source={membershipCard} style={square} />,
      headline: t('POS.card.lumoraCard.membership_banner.prompt.headline', values),
      message: t('POS.card.lumoraCard.membership_banner.prompt.message', values),
      ...linkBelow(t('POS.card.lumoraCard.membership_banner.prompt.cta'), () => {
        amplitudeClient.logEvent(analyticsEventNames.IN_STORE_MEMBERSHIP_BANNER_CLICK);
        NavigationService.navigate('membershipSignUpScreen');
      }),
    }),
    [Prompts.CashbackComingSoon]: () => ({
      picture: <CashbackIcon size={PICTURE_SIZE} />,
      headline: t('POS.card.lumoraCard.cashback.prompt.headline'),
      message: t('POS.card.lumoraCard.cashback.prompt.message'),
    }),
    [Prompts.PinSetup]: () => ({
      message: t('POS.card.lumoraCard.pinSetup.prompt.message'),
      ...buttonBeside(t('POS.card.lumoraCard.pinSetup.prompt.button'), () => {
        amplitudeClient.logEvent(analyticsEventNames.IN_STORE_SET_PIN_BANNER_CLICK);
        dispatch(setLumoraCardPin());
      }),
    }),
    [Prompts.SamsungPay]: () => ({
      picture: <WalletTile size={PICTURE_SIZE} />,
      message: t('POS.card.lumoraCard.samsungPay.prompt.message', values),
      ...linkBelow(t('POS.card.lumoraCard.samsungPay.prompt.button'), () => {
        amplitudeClient.logEvent(analyticsEventNames.CARD_TAB_SETUP_NOW_SAMSUNG_PAY);
        NavigationService.navigate('lumoraCardAddToWallet');
      }),
    }),
    [Prompts.LocationPermission]: () => ({
      message: t('POS.card.inStore.location.prompt.message'),
      ...buttonBeside(t('POS.card.inStore.location.prompt.button'), () => {
        openSettings().catch(captureException);
      }),
    }),
  };
  return (
    <InStoreBanner {...banners[prompt.type]()} noNearbyStore={noNearbyStore} prompt={prompt} />
  );
};
