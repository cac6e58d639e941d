import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { handlePlaidExit, handlePlaidStart, handlePlaidSuccess } from '../../actions';
import { BankPage } from '../../components/BankPage';
import { LegalLink } from '../../components/LegalLink';
import { getBankAccountLinkingToken, getLinkTokenStage } from '../../selectors';
import { useWording } from '../../useWording';
import { bankAccountEventLog } from '../bankAccountEventLog';
import { LinkingNotes } from '../components/LinkingNotes';
import { PlaidLink } from '../PlaidLink';
import { usePlaidEmitter } from '../usePlaidEmitter';

export const AddBankAccountContainer = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const wording = useWording();
  const token = useAppSelector(getBankAccountLinkingToken) ?? '';
  const stage = useAppSelector(getLinkTokenStage);
  usePlaidEmitter(bankAccountEventLog);

  // A link opens this screen without asking for a token.
  useFocusEffect(
    useCallback(() => {
      if (getLinkTokenStage(store.getState()) === 'missing') dispatch(handlePlaidStart());
    }, [dispatch, store]),
  );

  return (
    <BankPage
      isLoading={stage !== 'ready'}
      header={t(wording('bankAccount.addBank.header'))}
      subheader={t(wording('bankAccount.addBank.subheader'))}
      buttons={
        <PlaidLink
          tokenConfig={{ token, noLoadingState: false }}
          onSuccess={success => dispatch(handlePlaidSuccess(success))}
          onExit={exit => dispatch(handlePlaidExit(exit))}
        >
          <LMButton semiRounded I18nId="bankAccount.addBank.cta" />
        </PlaidLink>
      }
    >
      <LinkingNotes />
      <LMText I18nId="bankAccount.addBank.copy" style={[s.f6, s.gray40]} />
      <LMText I18nId="bankAccount.addBank.disclaimer.copy-1" style={[s.f6, s.gray40, s.mt2]}>
        <LegalLink
          I18nId="bankAccount.addBank.disclaimer.link-1"
          route="installmentAgreementWebView"
        />
        {t('bankAccount.addBank.disclaimer.copy-2')}
        <LegalLink I18nId="bankAccount.addBank.disclaimer.link-2" route="privacyWebView" />
        {t('bankAccount.addBank.disclaimer.copy-3')}
      </LMText>
    </BankPage>
  );
};
