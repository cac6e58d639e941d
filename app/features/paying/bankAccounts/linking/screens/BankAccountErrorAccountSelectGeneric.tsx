import { getAchExperimentCopy } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { handlePlaidStart } from '../../actions';
import { BankPage } from '../../components/BankPage';
import { getBankAccountSelectValidAccounts } from '../../selectors';
import { RetryButtons } from '../components/RetryButtons';
import { leaveLinking, returnToSelection } from '../leaveLinking';

export const BankAccountErrorAccountSelectGeneric = () => {
  const dispatch = useAppDispatch();
  const foundAccounts = useAppSelector(getBankAccountSelectValidAccounts);
  const achExperimentCopy = useAppSelector(getAchExperimentCopy);
  const retry = () => {
    if (foundAccounts) {
      returnToSelection(achExperimentCopy);
    } else {
      leaveLinking();
      dispatch(handlePlaidStart());
    }
  };
  return (
    <BankPage
      header={t('bankAccount.error.accountSelect.generic.header')}
      subheader={t('bankAccount.error.accountSelect.generic.subheader')}
      buttons={<RetryButtons onRetry={retry} />}
    />
  );
};
