import { useEffect } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { isAndroid } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { goBackOnce } from '#/core/navigation/goBackOnce';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { identityVerificationRequest } from '#/features/inStore/lumoraCard/actions';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { COMPLETE_CARD_ADD_SCAN_DONE } from '../actions';
import { getCardFace, type ScanFlow } from '../scan/cardFace';
import { ScanButton } from '../scan/ScanButton';
import { ScanPage } from '../scan/ScanPage';
import { UnverifiedCard } from '../scan/UnverifiedCard';
import { useScan } from '../scan/useScan';
import { getDefaultCard, getScanResult } from '../selectors';
import type { ScanResult } from '../types';

interface Props extends ScanFlow, Pick<ScreenProps, 'navigation'> {
  /** The device can't scan. */
  failed?: boolean;
}

const REASONS = { noMatch: 'Not Matched', limitReached: 'Rate Limit', other: 'Other Reasons' };

export const CardScanResultScreen = ({
  navigation,
  failed,
  isCardProvision,
  isCompleteCardAdd,
  isPayNow,
  traceId,
  cardProvisionData,
  completeCardAddData,
}: Props) => {
  const dispatch = useAppDispatch();
  const flow = {
    isCardProvision,
    isCompleteCardAdd,
    isPayNow,
    traceId,
    cardProvisionData,
    completeCardAddData,
  };
  const { scan, hasLeft } = useScan(navigation, flow, { tellsOfNoScanner: false });
  const { lastFour = '' } = getCardFace(flow, useAppSelector(getDefaultCard));
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  // Without a scan of its own, the result that is held is that of an earlier one.
  const result = useAppSelector(state => (failed ? null : getScanResult(state)));
  const goBack = () => goBackOnce(navigation);

  const goOn = () => {
    if (isCardProvision) {
      goBack();
      dispatch(identityVerificationRequest());
    } else if (isCompleteCardAdd) {
      // Before leaving, which the waiting flow would take for giving up.
      dispatch(action(COMPLETE_CARD_ADD_SCAN_DONE));
      goBack();
    } else {
      goBack();
      const content = isAndroid
        ? t('POS.card.lumoraCard.cardScan.match.android')
        : t('POS.card.lumoraCard.cardScan.match.ios');
      dispatch(showToast({ type: 'SUCCESS', content }));
    }
    amplitudeClient.logEvent('Scan Payment Matched');
  };

  const react = useEffectEvent((found: ScanResult) => {
    // A screen on its way out is still drawn, and sees the result of the scan that replaced it.
    if (hasLeft()) return;
    if (found === 'match') goOn();
    else amplitudeClient.logEventWithProps('Scan Payment Failed', { reason: REASONS[found] });
  });
  useEffect(() => {
    if (result) react(result);
  }, [result]);

  const backButton = (
    <LMButton semiRounded onPress={goBack}>
      {isCompleteCardAdd
        ? t('POS.card.lumoraCard.cardScan.back2')
        : t('POS.card.lumoraCard.cardScan.back', { activeLMCardName })}
    </LMButton>
  );

  if (failed || result === 'other' || result === 'limitReached') {
    return (
      <ScanPage
        picture={<UnverifiedCard />}
        title={t('POS.card.lumoraCard.cardScan.problem')}
        text={t('POS.card.lumoraCard.cardScan.other')}
        buttons={backButton}
      />
    );
  }
  if (result !== 'noMatch') {
    return (
      <View style={[s.flx_i, s.bg_white]}>
        <ContainerLoader />
      </View>
    );
  }
  const otherwise = isCompleteCardAdd
    ? t('POS.card.lumoraCard.cardScan.guide3')
    : t('POS.card.lumoraCard.cardScan.guide2', { activeLMCardName });
  return (
    <ScanPage
      picture={<UnverifiedCard />}
      title={t('POS.card.lumoraCard.cardScan.noMatch')}
      text={t('POS.card.lumoraCard.cardScan.guide1') + lastFour + otherwise}
      buttons={
        <>
          {backButton}
          <ScanButton
            I18nId="POS.card.lumoraCard.cardScan.again"
            type="transparent-dark"
            onPress={scan}
            style={s.mt3}
          />
        </>
      }
    />
  );
};
