import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import {
  GET_BANK_ACCOUNTS_REQUEST,
  SAVE_BANK_ACCOUNT_REQUEST,
  saveBankAccount,
} from '../../actions';
import { BankPage } from '../../components/BankPage';
import { getBankAccountSelectBank, getBankAccountSelectValidAccountsSorted } from '../../selectors';
import type { BankAccountChoice } from '../../types';
import { useWording } from '../../useWording';
import { FoundAccountRow } from '../components/FoundAccountRow';
import { Institution } from '../components/Institution';
import { SelectionNotes } from '../components/SelectionNotes';

export interface SelectBankAccountParams {
  /** Words the header. */
  achExperimentCopy?: boolean;
}

export const SelectBankAccountContainer = (_params: SelectBankAccountParams) => {
  const dispatch = useAppDispatch();
  const wording = useWording();
  const bank = useAppSelector(getBankAccountSelectBank);
  const accounts = useAppSelector(getBankAccountSelectValidAccountsSorted) ?? [];
  const isWaiting = useIsLoading([GET_BANK_ACCOUNTS_REQUEST, SAVE_BANK_ACCOUNT_REQUEST]);
  const [chosen, setChosen] = useState<BankAccountChoice>();
  // Keeps the loader up while the next screen takes over.
  const [isSaving, setIsSaving] = useState(false);
  useFocusEffect(useCallback(() => setIsSaving(false), []));

  const choose = (account: BankAccountChoice) => {
    amplitudeClient.logEventWithProps('Selected Select Bank Account - Account', { account });
    setChosen(account);
  };
  const save = () => {
    if (!chosen) return;
    setIsSaving(true);
    dispatch(saveBankAccount(chosen));
  };

  return (
    <BankPage
      isLoading={isWaiting || isSaving}
      buttons={
        <LMButton
          semiRounded
          I18nId={wording('bankAccount.accountSelect.cta')}
          disabled={!chosen}
          onPress={save}
        />
      }
    >
      {bank ? <Institution bank={bank} /> : null}
      {accounts.length > 0 ? (
        <View accessibilityRole="radiogroup" style={[s.ba, s.b__gray80, s.br4, s.mt2]}>
          {accounts.map((account, index) => (
            <FoundAccountRow
              key={account.fingerprint}
              account={account}
              selected={account.fingerprint === chosen?.fingerprint}
              isLast={index === accounts.length - 1}
              onPress={() => choose(account)}
            />
          ))}
        </View>
      ) : null}
      <SelectionNotes />
    </BankPage>
  );
};
