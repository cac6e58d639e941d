import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { SubscriptionIcon } from '#/core/icons/SubscriptionIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { contextOf } from '#/features/comingIn/idv/contexts';
import {
  fetchPayInvoiceUrl,
  GET_PAY_INVOICE_URL_REQUEST,
  RESUME_MEMBERSHIP_REQUEST,
  resumeMembership,
} from '../actions';
import { MEMBERSHIP_STATUS } from '../constants';
import {
  getMembershipCancelledDate,
  getMembershipNextDueDate,
  getMembershipPrice,
  getMembershipValidUntil,
} from '../selectors';

const { formatWithI18n, FORMAT_TYPE } = dateFormatter;

const PREFIX = 'membership.management.statusMessage';

const getText = (state: RootState, status: string | null) => {
  switch (status) {
    case MEMBERSHIP_STATUS.PAYMENT_OVERDUE:
      return t(`${PREFIX}.paymentOverdue`);
    case MEMBERSHIP_STATUS.PENDING_CANCELLATION:
      return t(`${PREFIX}.pendingCancellation`, {
        date: formatWithI18n(getMembershipValidUntil(state), FORMAT_TYPE.NO_YEAR_WITH_DAY),
      });
    case MEMBERSHIP_STATUS.USER_CANCELLED:
      return t(`${PREFIX}.userCancelled`, {
        cancelledDate: formatWithI18n(getMembershipCancelledDate(state), FORMAT_TYPE.NO_YEAR),
      });
    case MEMBERSHIP_STATUS.ACTIVE:
      return t(`${PREFIX}.active`, {
        date: formatWithI18n(getMembershipNextDueDate(state), FORMAT_TYPE.NO_YEAR_WITH_DAY),
        price: formatMoney(getMembershipPrice(state)),
      });
    default:
      return '';
  }
};

/** What a member can do about the status. Australians can't renew: their text is empty. */
const useRemedy = (status: string | null) => {
  const dispatch = useAppDispatch();
  switch (status) {
    case MEMBERSHIP_STATUS.PAYMENT_OVERDUE:
      return { label: t(`${PREFIX}.ctaPayNow`), act: () => dispatch(fetchPayInvoiceUrl()) };
    case MEMBERSHIP_STATUS.PENDING_CANCELLATION:
      return {
        label: t(`${PREFIX}.ctaRenew`),
        act: () => {
          dispatch(resumeMembership());
          amplitudeClient.logEvent(analyticsEventNames.RENEW_MEMBERSHIP_BUTTON_CLICKED);
        },
      };
    case MEMBERSHIP_STATUS.USER_CANCELLED:
      return {
        label: t(`${PREFIX}.ctaRenew`),
        act: () => NavigationService.navigate('idvConfirmInfo', contextOf('MEMBERSHIP').params),
      };
    default:
      return undefined;
  }
};

interface Props {
  membershipStatus: string | null;
  containerStyle?: StyleProp<ViewStyle>;
}

export const MembershipStatusMessage = ({ membershipStatus, containerStyle }: Props) => {
  const text = useAppSelector(state => getText(state, membershipStatus));
  const remedy = useRemedy(membershipStatus);
  const isWorking = useIsLoading([RESUME_MEMBERSHIP_REQUEST, GET_PAY_INVOICE_URL_REQUEST], true);
  const isActive = membershipStatus === MEMBERSHIP_STATUS.ACTIVE;

  let action: ReactNode = null;
  if (isWorking) {
    action = <LMActivityIndicator color={palette.black} style={indicator} />;
  } else if (remedy?.label) {
    action = (
      <LMButton type="secondary" small semiRounded textStyle={s.b} onPress={remedy.act}>
        {remedy.label}
      </LMButton>
    );
  }
  return (
    <View
      style={[
        s.flx_row,
        s.aic,
        s.pa3,
        s.mv3,
        s.br3,
        { gap: 12, backgroundColor: isActive ? palette.gray96 : palette.accessory2 },
        containerStyle,
      ]}
      testID="membershipStatusMessage"
    >
      {isActive ? <SubscriptionIcon size={20} /> : null}
      <LMText numberOfLines={3} style={[s.f6, s.b, s.flx_i]}>
        {text}
      </LMText>
      {action}
    </View>
  );
};

const indicator: ViewStyle = { width: 24 };
