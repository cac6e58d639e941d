/*
 * Rows for checking identity documents, seen by aroha and emma. Emma's screens come in two
 * families of routes, and the older flags lead to the one without V2.
 */
import type { Screen } from '../support/screenTable';

/**
 * Carries both the consumer and the flag set, so a row that spreads it needs no consumer of its
 * own.
 */
const OLDER = { consumer: 'emma', phone: { flagSet: 'older' } } as const;

/**
 * The same idCheckModal greets in three ways, 'Congratulations!', 'Congrats!' and 'Thank you!',
 * depending on the consumer and the flags.
 */
export const screens: Screen[] = [
  { route: 'idCheckModal', consumer: 'aroha', see: 'Congratulations!' },
  {
    route: 'idCheckVerifyAddress',
    consumer: 'aroha',
    see: [/unable to verify your address/, 'Suburb'],
  },
  { route: 'idCheckModal', consumer: 'emma', see: 'Congrats!' },
  { route: 'idCheckBiometricV2/biometricContainerV2', consumer: 'emma', see: 'Update details' },
  { route: 'idCheckBiometricV2/docTypeContainerV2', consumer: 'emma', see: 'Choose your ID' },
  { route: 'idCheckModal', ...OLDER, see: 'Thank you!' },
  { route: 'idCheckBiometric/biometricContainer', ...OLDER, see: 'Scan ID' },
  { route: 'idCheckBiometric/docTypeContainer', ...OLDER, see: 'Choose your document' },
  {
    route: 'idCheckBiometric/resubmitProfileContainer',
    ...OLDER,
    see: ['Resubmit your details', 'Legal last name'],
  },
  {
    route: 'idCheckBiometric/resubmitAddressContainer',
    ...OLDER,
    see: ['Resubmit your address', 'City'],
  },
];
