import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney } from '#/core/i18n/money';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { hideSliderWiggle } from '#/features/paying/orders/actions';
import { getShouldShowSliderWiggle } from '#/features/paying/orders/selectors';
import { PurchaseAgreementDetailsHeader } from '../components/PurchaseAgreementDetailsHeader';
import { PurchaseAgreementDetailSlider } from '../components/PurchaseAgreementDetailSlider';
import { title } from '../purchaseAgreementTitle';
import { getPurchaseAgreementIsLoading, getPurchaseAgreementItemById } from '../selectors';
import type { PurchaseAgreementId, PurchaseAgreementRecord } from '../types';
import { useAgreementCheck } from './useAgreementCheck';

interface Props extends Pick<ScreenProps, 'navigation'> {
  purchaseAgreementId: PurchaseAgreementId;
  backTitle?: string;
}

const RECEIPT_PAGE = 1;

/** Lets the pager come to rest first. */
const soon = (step: () => void) => setTimeout(step, 50);

const Details = ({ agreement }: { agreement: PurchaseAgreementRecord }) => {
  const dispatch = useAppDispatch();
  const doWiggle = useAppSelector(getShouldShowSliderWiggle);
  const [sliderIndex, setSliderIndex] = useState(0);
  const [scrollHeight, setScrollHeight] = useState(Dimensions.get('window').height / 1.8);

  useEffect(() => {
    if (doWiggle && sliderIndex === RECEIPT_PAGE) dispatch(hideSliderWiggle());
  }, [dispatch, doWiggle, sliderIndex]);

  const turnTo = (index: number) => {
    setSliderIndex(index);
    amplitudeClient.logEvent('Purchase Agreement - Purchase Agreement Details - V2');
  };

  const { merchant, createdAt, amount, amountRemaining } = agreement;
  return (
    <>
      <PurchaseAgreementDetailsHeader
        merchantId={merchant?.id}
        merchantName={merchant?.companyName}
        purchaseAgreementDate={dateFormatter.formatAsOrderDate(createdAt)}
        purchaseAgreementAmount={amount && formatMoney(amount)}
        orderSummaryOwed={amountRemaining && formatMoney(amountRemaining)}
      />
      <PurchaseAgreementDetailSlider
        purchaseAgreement={agreement}
        sliderIndex={sliderIndex}
        setSliderIndex={index => soon(() => turnTo(index))}
        scrollHeight={scrollHeight}
        updateScrollHeight={height => soon(() => setScrollHeight(height))}
        doWiggle={doWiggle}
      />
    </>
  );
};

const Agreement = ({ purchaseAgreementId: id, backTitle, navigation }: Props) => {
  const agreement = useAppSelector(getPurchaseAgreementItemById(id));
  const isLoading = useAppSelector(getPurchaseAgreementIsLoading(id));
  const hasDetails = Boolean(agreement?.details);
  useAgreementCheck(id, hasDetails);

  const ownTitle = title(agreement);
  useEffect(() => {
    if (hasDetails && backTitle !== ownTitle) navigation.setParams({ backTitle: ownTitle });
  }, [navigation, hasDetails, backTitle, ownTitle]);

  return (
    <LMLoadingContainer scroll isLoading={isLoading || !hasDetails} style={s.pa0}>
      {agreement ? <Details agreement={agreement} /> : null}
    </LMLoadingContainer>
  );
};

/** A link may open another agreement on the same screen. */
export const PurchaseAgreementContainer = (props: Props) =>
  props.purchaseAgreementId ? <Agreement key={props.purchaseAgreementId} {...props} /> : null;
