import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getFriendlyPlatformName } from '#/core/helpers/platform';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { CircleCloseIcon } from '#/core/icons/CircleCloseIcon';
import { MembershipCancellationImage } from '#/core/images/membership/cancellation';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  CANCEL_MEMBERSHIP_REQUEST,
  cancelMembership,
  GET_MEMBERSHIP_STATUS_REQUEST,
} from '../actions';
import { getMembershipNextDueDate } from '../selectors';

const { formatWithI18n, FORMAT_TYPE } = dateFormatter;

/** After a failure the status is read back. */
const REQUESTS = [CANCEL_MEMBERSHIP_REQUEST, GET_MEMBERSHIP_STATUS_REQUEST];

export const MembershipCancellation = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const nextDueDate = useAppSelector(getMembershipNextDueDate);
  const isAustralian = useAppSelector(getCountryCode) === 'AU';
  const isCancelling = useIsLoading(REQUESTS, true);

  const cancel = () => {
    dispatch(cancelMembership());
    amplitudeClient.logEvent(analyticsEventNames.CANCEL_MEMBERSHIP_CLICKED);
  };
  const keep = () => {
    goBack();
    amplitudeClient.logEvent(analyticsEventNames.KEEP_BENEFITS_CLICKED);
  };
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]} style={s.flx_i}>
        <LMTitleText I18nId="membership.cancellation.title" />
        <LMText
          I18nId="membership.cancellation.subTitle"
          interpolationValues={{
            nextDueDate: formatWithI18n(nextDueDate, FORMAT_TYPE.NO_YEAR_WITH_DAY),
          }}
          style={[s.f5, s.mt3]}
        />
        <View style={[s.flx_row, s.aic, s.mt3]}>
          <CircleCloseIcon size={16} />
          <LMText
            I18nId="membership.cancellation.benefit1"
            interpolationValues={{ platform: getFriendlyPlatformName() }}
            style={[s.f5, s.b, s.flx_i, s.ml2]}
          />
        </View>
        {isAustralian ? (
          <LMMarkupText style={[s.f5, s.mt3]}>{t('membership.cancellation.lockout')}</LMMarkupText>
        ) : null}
        <MembershipCancellationImage style={[s.asc, s.mt4]} />
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId="membership.cancellation.primaryCTA"
          disabled={isCancelling}
          loading={isCancelling}
          onPress={cancel}
        />
        <LMButton
          type="transparent-dark"
          I18nId="membership.cancellation.secondaryCTA"
          onPress={keep}
          style={[s.bw0, s.mt2]}
        />
      </View>
    </SafeAreaView>
  );
};
