import { createElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ApplePayIcon } from '#/core/icons/ApplePayIcon';
import { cardSVGIcons } from '#/core/icons/cardSVGIcons';
import { TindlePayIcon } from '#/core/icons/TindlePayIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getIsApplePayStandardPossibleAndUsable } from '#/features/paying/applePay/selectors';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { getDefaultCard } from '#/features/paying/cards/selectors';
import { getTindlePayTag } from '#/features/paying/tindlePay/selectors';
import { getCurrentPreApproval, getIsPreApprovalActive } from '../selectors';

const icon = { width: 26 };

/** An active pre-approval keeps the kind of method that it was created with. */
const getMethodOnShow = (state: RootState) => {
  if (getIsPreApprovalActive(state))
    return getCurrentPreApproval(state)?.paymentDetails?.paymentMethodType;
  const preferred = getPreferredPaymentMethod(state);
  if (preferred === 'TINDLE_PAY') return preferred;
  if (preferred === 'APPLE_PAY' && getIsApplePayStandardPossibleAndUsable(state)) return preferred;
  return getDefaultCard(state) && 'CREDIT_CARD';
};

const Method = ({ mark, name, note }: { mark: ReactNode; name: string; note?: string | null }) => (
  <View style={[s.flx_row, s.aic]}>
    {mark}
    <LMText semibold style={[s.f5, s.ml2]}>
      {name}
    </LMText>
    {note ? (
      <LMText numberOfLines={1} style={[s.f6, s.copyGray, s.ml2, s.flx_i]}>
        {note}
      </LMText>
    ) : null}
  </View>
);

export const PaymentInfo = ({ paymentListRouteName }: { paymentListRouteName: string }) => {
  const method = useAppSelector(getMethodOnShow);
  const card = useAppSelector(getDefaultCard);
  const tindleTag = useAppSelector(getTindlePayTag);

  switch (method) {
    case 'APPLE_PAY':
      return (
        <Method
          mark={<ApplePayIcon style={icon} />}
          name={t('preApprovals.paymentInfo.applePay')}
        />
      );
    case 'TINDLE_PAY':
      return (
        <Method
          mark={<TindlePayIcon style={icon} />}
          name={t('cards.tindlePayListItem.tindlePay')}
          note={tindleTag}
        />
      );
    case 'CREDIT_CARD':
      return (
        <Method
          mark={createElement(cardSVGIcons(card?.brand), { style: icon })}
          name={`••••  ${card?.truncatedNumber ?? ''}`}
        />
      );
    default:
      return paymentListRouteName === 'lumoraCardPaymentList' ? (
        <LMText I18nId="preApprovals.paymentInfo.addCard" style={[s.f6, s.tc]} />
      ) : (
        <LMText I18nId="preApprovals.paymentInfo.noPaymentDetails" style={[s.b, s.tc]} />
      );
  }
};
