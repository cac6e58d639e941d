import type { BankAccountChoice, BankAccountRecord } from './types';

/** How every text names an account: "Bayside Bank •••• 6789". */
export const getBankAccountName = ({
  issuingBank,
  numberMask,
}: Pick<BankAccountRecord, 'issuingBank' | 'numberMask'>) => `${issuingBank} •••• ${numberMask}`;

export const isUnlinked = ({ status }: BankAccountRecord) => status === 'UNLINKED';

export const isAlreadyLinked = (choice: BankAccountChoice) =>
  choice.linkedThisConsumer || choice.linkedOtherConsumers;
