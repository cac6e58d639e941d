/*
 * Tells how the match ended. The screen opens while the request is still running, so it goes from
 * a spinner to either the error or the success text. Success also offers a link to help on returns
 * and refunds.
 */
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showHelpCenterReturnsAndRefunds } from '#/features/service/helpCentre/actions';
import { Panel } from '../components/Panel';
import { RequestFailed } from '../components/RequestFailed';

/**
 * `orderName` is the refund's `schemeMerchantName`, passed on by the saga, and not the name held
 * on the chosen order.
 */
export const RefundsOrphanResult = ({ orderName }: { orderName: string }) => {
  const dispatch = useAppDispatch();
  // Needed only by the help link, whose action takes the country.
  const countryCode = useAppSelector(getCountryCode);
  // The slice's marks may be those of another request or of an earlier match.
  const match = useRequestStatus('FINALISE_ORPHANED_ORDERS');

  // Comes before the success check, since a match under way hasn't succeeded yet and would
  // otherwise show as failed.
  if (match?.isLoading) return <LMLoadingContainer isLoading />;
  // Also covers a missing status: without a known success, the screen never claims one.
  if (!match?.hasSucceeded) return <RequestFailed />;
  return (
    <LMLoadingContainer scroll style={pageMargins}>
      <CheckIcon size={48} color={palette.green} style={s.mb3} />
      <LMHeader subheader={t('orders.refunds.orphan.success.intro', { orderName })}>
        {t('orders.refunds.orphan.success.title')}
      </LMHeader>
      <Panel>
        <LMText I18nId="orders.refunds.orphan.success.disclaimer" style={s.f6} />
      </Panel>
      <View style={[s.mt4, s.aifs]}>
        <LMText I18nId="orders.refunds.orphan.success.help.description" style={[s.f6, s.mb1]} />
        <LMBlueLink
          testID="orphanedRefundsHelp"
          I18nId="orders.refunds.orphan.success.help.cta"
          style={s.underline}
          onPress={() => dispatch(showHelpCenterReturnsAndRefunds(countryCode))}
        />
      </View>
    </LMLoadingContainer>
  );
};
