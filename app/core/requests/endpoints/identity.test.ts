/*
 * Checks the requests that prove who a consumer is, by licence, Medicare card, passport, national
 * id number or biometric check. The rows matter most for the reshaping between form values and
 * request body: dates, defaults and renamed fields.
 */
import { testEndpoints, toCore } from '#/test/endpoints';
import { identityEndpoints } from './identity';

/**
 * Form values as a consumer enters them, with the date as day/month/year. There is no
 * versionNumber and no nzPolicyV2Applied, so the defaults for both get tested.
 */
const licence = {
  givenNames: 'Ana',
  otherGivenNames: 'B',
  surname: 'Cruz',
  stateCode: 'NSW',
  dob: '05/11/1990',
  licenceNumber: '123',
  dlCardNumber: '456',
};
/**
 * What the licence above must become. stateCode is renamed to state, the names are grouped, and
 * dlCardNumber is absent although the input has it, because only the second licence member may
 * send it.
 */
const licenceBody = {
  name: { givenNames: 'Ana', otherGivenNames: 'B', surname: 'Cruz' },
  state: 'NSW',
  dob: '1990-11-05',
  licenceNumber: '123',
  versionNumber: '',
  countryCode: 'AU',
  nzPolicyV2Applied: false,
};

// The Medicare expiry 01/02/2031 has to become 2031-02-01, which settles that the day comes first.
// An empty passport expiry must stay empty.
testEndpoints(identityEndpoints, toCore, [
  ['doFetchConsumerIdentities', [], 'GET consumers/identities'],
  ['doFetchPassportCountries', [], 'GET consumers/identities/passport/countries'],
  ['doVerifyConsumerProfile', [false], 'POST consumers/identities/profile'],
  [
    'doVerifyConsumerProfile',
    [true],
    'POST consumers/identities/profile',
    { nzPolicyV2Applied: true },
  ],
  ['doVerifyCreditHeader', [], 'POST consumers/identities/profile-credit-header'],
  [
    'doCreateLicenceIdentity',
    [licence, 'AU'],
    'POST consumers/identities/drivers-licence',
    licenceBody,
  ],
  [
    'doCreateLicenceIdentityWithDlCardNumber',
    [{ ...licence, versionNumber: '2', nzPolicyV2Applied: true }, 'NZ'],
    'POST consumers/identities/drivers-licence',
    {
      ...licenceBody,
      dlCardNumber: '456',
      versionNumber: '2',
      nzPolicyV2Applied: true,
      countryCode: 'NZ',
    },
  ],
  [
    'doCreateMedicareIdentity',
    [{ number: '1', dob: '05/11/1990', expiryDate: '01/02/2031', colour: 'green' }],
    'POST consumers/identities/medicare',
    { number: '1', dob: '1990-11-05', expiryDate: '2031-02-01', colour: 'GREEN' },
  ],
  [
    'doCreatePassportIdentity',
    [{ passportNumber: 'P1', dob: '05/11/1990', expiryDate: '' }],
    'POST consumers/identities/passport',
    { passportNumber: 'P1', number: 'P1', dob: '1990-11-05', expiryDate: '' },
  ],
  ['doFetchSdkTokenRequest', [], 'POST consumers/identities/biometric/applicants'],
  [
    'doSubmitCheckRequest',
    [{ applicantId: 'a1' }],
    'POST consumers/identities/biometric/checks',
    { applicantId: 'a1' },
  ],
  [
    'verifyIDV',
    [{ partialNationalIdNumber: '1234' }],
    'POST consumers/identities/national-id-number',
    { partialNationalIdNumber: '1234' },
  ],
]);
