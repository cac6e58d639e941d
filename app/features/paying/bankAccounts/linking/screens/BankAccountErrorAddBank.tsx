import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { BankPage } from '../../components/BankPage';

export const BankAccountErrorAddBank = () => {
  const goBack = useGoBack();
  return (
    <BankPage
      header={t('bankAccount.error.addBank.header')}
      subheader={t('bankAccount.error.addBank.subheader')}
      buttons={<LMButton semiRounded I18nId="bankAccount.error.addBank.cta-1" onPress={goBack} />}
    />
  );
};
