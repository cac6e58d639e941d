import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { handlePlaidStart } from '../../actions';
import { BankPage } from '../../components/BankPage';
import { RetryButtons } from '../components/RetryButtons';
import { leaveLinking } from '../leaveLinking';

export const BankAccountErrorAccountSelectNoAccounts = () => {
  const dispatch = useAppDispatch();
  const retry = () => {
    leaveLinking();
    dispatch(handlePlaidStart());
  };
  return (
    <BankPage
      header={t('bankAccount.error.accountSelect.noAccounts.header')}
      subheader={t('bankAccount.error.accountSelect.noAccounts.subheader')}
      buttons={<RetryButtons onRetry={retry} />}
    >
      <LMText I18nId="bankAccount.error.accountSelect.noAccounts.copy-1" style={[s.f5, s.mt3]} />
    </BankPage>
  );
};
