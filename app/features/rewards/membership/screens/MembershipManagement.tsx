import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  getIsLumoraCardAdded,
  getWalletProviderFriendlyName,
} from '#/features/inStore/lumoraCard/selectors';
import {
  fetchInvoices,
  fetchSubscriptionChangePaymentUrl,
  GET_INVOICES_REQUEST,
  GET_MEMBERSHIP_STATUS_REQUEST,
  GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST,
} from '../actions';
import { CompleteMembershipSetup } from '../components/CompleteMembershipSetup';
import { MembershipStatusMessage } from '../components/MembershipStatusMessage';
import { MEMBERSHIP_STATUS } from '../constants';
import { getMembershipReeligibleDate, getMembershipStatus } from '../selectors';
import { useServiceCard } from '../useServiceCard';

const {
  ACTIVE,
  ACTIVE_PENDING_CONFIRMATION,
  PAYMENT_OVERDUE,
  USER_CANCELLED,
  PENDING_CANCELLATION,
} = MEMBERSHIP_STATUS;

const WITH_MESSAGE: (string | null)[] = [
  ACTIVE,
  PAYMENT_OVERDUE,
  USER_CANCELLED,
  PENDING_CANCELLATION,
];

/** The Australian text tells when who has cancelled may join again: it says nothing before. */
const useSubtitle = () => {
  const isAustralian = useAppSelector(getCountryCode) === 'AU';
  const reeligibleDate = useAppSelector(getMembershipReeligibleDate);
  const walletName = useAppSelector(getWalletProviderFriendlyName);
  if (isAustralian && !reeligibleDate) return undefined;
  const { formatWithI18n, FORMAT_TYPE } = dateFormatter;
  return t('membership.management.subTitle', {
    reeligibleDate: formatWithI18n(reeligibleDate, FORMAT_TYPE.LONG),
    walletName,
  });
};

interface RowProps {
  labelId: string;
  onPress: () => void;
  /** The request that the row starts. */
  request?: string;
}

const Row = ({ labelId, onPress, request }: RowProps) => {
  const isWorking = useIsLoading(request ?? [], true);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onPress}
        style={[s.flx_row, s.aic, s.pv3]}
        testID={labelId}
      >
        <LMText I18nId={labelId} style={[s.f5, s.b, s.flx_i]} />
        {isWorking ? (
          <LMActivityIndicator color={palette.gray30} style={indicator} />
        ) : (
          <ChevronIcon color={palette.black} size={16} />
        )}
      </TouchableOpacity>
      <LMSeparator />
    </>
  );
};

const openHowItWorks = () =>
  NavigationService.navigate('lumoraCardHowItWorks', { logParams: { context: 'membership' } });

const openCancellation = () => NavigationService.navigate('membershipCancellation');

const Rows = ({ status }: { status: string | null }) => {
  const dispatch = useAppDispatch();
  const isAustralian = useAppSelector(getCountryCode) === 'AU';

  const changePayment = () => {
    amplitudeClient.logEvent(analyticsEventNames.CHANGE_MEMBERSHIP_PAYMENT_METHOD_CLICKED);
    dispatch(fetchSubscriptionChangePaymentUrl());
  };
  return (
    <View>
      <Row labelId="membership.management.howItWorks" onPress={openHowItWorks} />
      <Row
        labelId="membership.management.invoiceHistory"
        onPress={() => dispatch(fetchInvoices())}
        request={GET_INVOICES_REQUEST}
      />
      {isAustralian && status === USER_CANCELLED ? null : (
        <Row
          labelId="membership.management.changePaymentMethod"
          onPress={changePayment}
          request={GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST}
        />
      )}
      {status === ACTIVE ? (
        <Row labelId="membership.management.cancel" onPress={openCancellation} />
      ) : null}
    </View>
  );
};

export const MembershipManagement = () => {
  const status = useAppSelector(getMembershipStatus);
  const country = useAppSelector(getCountryCode);
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const isLoading = useIsLoading(GET_MEMBERSHIP_STATUS_REQUEST, true);
  const subtitle = useSubtitle();
  useServiceCard();

  const lacksCard = status === ACTIVE && !isCardAdded;
  return (
    <LMLoadingContainer
      isLoading={isLoading}
      scroll
      style={[s.bg_white, s.pa0, s.ph3]}
      header={
        <View style={s.mb2}>
          <LMTitleText I18nId="membership.management.title" />
          {subtitle ? <LMText style={[s.f5, s.mt2]}>{subtitle}</LMText> : null}
        </View>
      }
    >
      {status === ACTIVE_PENDING_CONFIRMATION || lacksCard ? (
        <CompleteMembershipSetup isLumoraCardSetup={isCardAdded} membershipStatus={status} />
      ) : null}
      {WITH_MESSAGE.includes(status) && !lacksCard ? (
        <MembershipStatusMessage membershipStatus={status} />
      ) : null}
      <Rows status={status} />
      {country === 'US' ? (
        <LMText style={[s.f8, s.gray40, s.mt3, styles.atEnd]}>
          {t('membership.management.disclaimer.card')}
          {lacksCard ? t('membership.management.disclaimer.noCard') : null}
        </LMText>
      ) : null}
    </LMLoadingContainer>
  );
};

const indicator: ViewStyle = { width: 20 };
const styles = StyleSheet.create({ atEnd: { marginBottom: 32 } });
