import { Image, type ImageStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { cardImages } from '#/core/icons/cardImages';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMApplePayButtonManager } from '#/core/sharedComponents/buttons/LMApplePayButtonManager';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import {
  getCurrentPreApproval,
  getIsPreApprovalActive,
} from '#/features/inStore/preApprovals/selectors';
import { getIsApplePayStandardPossibleAndUsable } from '#/features/paying/applePay/selectors';
import { getPreferredPaymentMethod } from '../getPreferredPaymentMethod';
import { getCardFace } from '../scan/cardFace';
import { ScanButton } from '../scan/ScanButton';
import { ScanPage } from '../scan/ScanPage';
import { useScan } from '../scan/useScan';
import { getDefaultCard } from '../selectors';
import type { ProvisionedCard, ScanPurpose, TokenizeParams } from '../types';

interface Props extends ScanPurpose, Pick<ScreenProps, 'navigation'> {
  /** The card that is being added. */
  card?: TokenizeParams;
  data?: ProvisionedCard;
  /** Where the scan was asked for. */
  logPrams?: { currentScreen: string; triggerContext: string };
}

const logo: ImageStyle = { width: 44, height: 30 };

const getIsPurchasePaidByWallet = (state: RootState) =>
  getIsPreApprovalActive(state)
    ? getCurrentPreApproval(state)?.paymentDetails?.paymentMethodType === 'APPLE_PAY'
    : getPreferredPaymentMethod(state) === 'APPLE_PAY' &&
      getIsApplePayStandardPossibleAndUsable(state);

const getTexts = ({ isCardProvision, isCompleteCardAdd }: ScanPurpose) => {
  if (isCardProvision) {
    return {
      title: t('POS.card.lumoraCard.cardScan.title2'),
      text: t('POS.card.lumoraCard.cardScan.text2'),
    };
  }
  return {
    title: t('POS.card.lumoraCard.cardScan.title'),
    text: isCompleteCardAdd
      ? t('POS.card.lumoraCard.cardScan.text3')
      : t('POS.card.lumoraCard.cardScan.text'),
  };
};

/** Asks for proof that the consumer holds the card. */
export const CardScanScreen = ({
  navigation,
  isCardProvision,
  isCompleteCardAdd,
  isPayNow,
  traceId,
  card,
  data,
}: Props) => {
  const flow = {
    isCardProvision,
    isCompleteCardAdd,
    isPayNow,
    traceId,
    cardProvisionData: data,
    completeCardAddData: card,
  };
  const { scan } = useScan(navigation, flow, { tellsOfNoScanner: true });
  const { brand, lastFour = '', expiry } = getCardFace(flow, useAppSelector(getDefaultCard));
  const isWallet =
    useAppSelector(getIsPurchasePaidByWallet) && !isCardProvision && !isCompleteCardAdd;

  const method = isWallet
    ? {
        logo: <LMApplePayButtonManager buttonTypeStyle="plainWhiteOutline" style={logo} />,
        name: t('preApprovals.paymentInfo.applePay'),
      }
    : {
        logo: <Image source={cardImages(brand)} resizeMode="contain" style={logo} />,
        name: `••••  ${lastFour}`,
        detail: expiry,
      };

  return (
    <ScanPage
      {...getTexts(flow)}
      buttons={<ScanButton I18nId="POS.card.lumoraCard.cardScan.scan" onPress={scan} />}
    >
      <MethodRow {...method} roundTop roundBottom style={s.mt4} />
      <LMText I18nId="POS.card.lumoraCard.cardScan.hint" style={[s.f7, s.gray50, s.mt3]} />
    </ScanPage>
  );
};
