/*
 * Small print for one account: the sentence is filled with the account's ending, and the link to
 * the instalment agreement is nested inside it.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { LegalLink } from './LegalLink';

interface Props {
  /**
   * The ending alone, such as "6789"; the translation supplies the words around it.
   */
  numberMask: string;
  style?: StyleProp<TextStyle>;
}

/** What a consumer agrees to by choosing an account to pay with. */
export const BankAccountDisclaimer = ({ numberMask, style }: Props) => (
  <LMText
    I18nId="bankAccount.bankAccountListItem.disclaimer.copy-1"
    interpolationValues={{ bankAccountEnding: numberMask }}
    style={[s.f6, s.gray40, style]}
  >
    <LegalLink
      I18nId="bankAccount.bankAccountListItem.disclaimer.link-1"
      route="installmentAgreementWebView"
    />
  </LMText>
);
