import { View } from 'react-native';

import { getCountryCode } from '../../consumer/selectors';
import { showHelpCenterReturnsAndRefunds } from '../../helpCentre/actions';
import { t } from '../../i18n/I18n';
import { CheckIcon } from '../../icons/CheckIcon';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { LMHeader } from '../../sharedComponents/text/LMHeader';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { useRequestStatus } from '../../state/requestStatus/useRequestStatus';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { Panel } from '../components/Panel';
import { RequestFailed } from '../components/RequestFailed';

export const RefundsOrphanResult = ({ orderName }: { orderName: string }) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  // The slice's marks may be those of another request or of an earlier match.
  const match = useRequestStatus('FINALISE_ORPHANED_ORDERS');

  if (match?.isLoading) return <LMLoadingContainer isLoading />;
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
