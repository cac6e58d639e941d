import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { BankPage } from '../../components/BankPage';

// The screen gives way: once a card is added, it would refuse a consumer who can try again.
const addCard = () => {
  amplitudeClient.logEvent('Selected Bank Account Error - Eligibility - Add Card');
  NavigationService.replace('addCard', {});
};

export const BankAccountErrorEligibility = () => (
  <BankPage
    header={t('bankAccount.error.eligibility.header')}
    subheader={t('bankAccount.error.eligibility.subheader')}
    buttons={
      <LMButton semiRounded I18nId="bankAccount.error.eligibility.cta-1" onPress={addCard} />
    }
  >
    <LMText I18nId="bankAccount.error.eligibility.steps.header" style={[s.f5, s.b, s.mt4]} />
    <LMText I18nId="bankAccount.error.eligibility.steps.step-1" style={[s.f5, s.mt1]} />
  </BankPage>
);
