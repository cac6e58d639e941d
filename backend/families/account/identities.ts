import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { addressesOf } from '../../state/addresses';
import type { Consumer } from '../../state/consumers';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

interface Document {
  type: 'PROFILE' | 'DRIVERS_LICENCE' | 'MEDICARE' | 'PASSPORT';
  status: 'VERIFIED' | 'REJECTED';
}

const PASSPORT_COUNTRIES = {
  AU: 'Australia',
  CA: 'Canada',
  ES: 'Spain',
  FR: 'France',
  GB: 'United Kingdom',
  IT: 'Italy',
  NZ: 'New Zealand',
  US: 'United States',
};

const CHECKED_COUNTRIES = ['AU', 'NZ', 'GB'];
const MAX_REJECTED = 4;

const REJECTED_SURNAME = 'Reject';
const UNKNOWN_STREET = 'Nowhere';
const TAKEN_LICENCE = '00000000';
const PROFILE_CHECKS = 2;
const SCAN_TIME = 5000;

const identityOf = perConsumer(({ hasHistory, countryCode }) => ({
  documents: (hasHistory ? [{ type: 'PROFILE', status: 'VERIFIED' }] : []) as Document[],
  checksLeft: PROFILE_CHECKS,
  isVerified: hasHistory,
  scannedAt: null as number | null,
  hasScan: countryCode === 'GB',
}));

const statusOf = (consumer: Consumer) => {
  const { isVerified, documents } = identityOf(consumer);
  if (!CHECKED_COUNTRIES.includes(consumer.countryCode)) return 'NOT_REQUIRED';
  if (isVerified) return 'VERIFIED';
  if (documents.filter(({ status }) => status === 'REJECTED').length >= MAX_REJECTED) {
    return 'FAILED';
  }
  return documents.some(({ status }) => status === 'VERIFIED')
    ? 'PARTIAL_VERIFIED'
    : 'NOT_VERIFIED';
};

const scanProgress = (consumer: Consumer) => {
  const identity = identityOf(consumer);
  if (!identity.scannedAt) return 'NOT_STARTED';
  if (Date.now() - identity.scannedAt < SCAN_TIME) return 'CHECK_SUBMITTED';
  identity.isVerified = true;
  return 'VERIFIED';
};

const record = (consumer: Consumer) => {
  const biometricCheckProgress = scanProgress(consumer);
  const { documents, checksLeft, hasScan, isVerified } = identityOf(consumer);
  return {
    identityCheckStatus: statusOf(consumer),
    identityDocuments: documents,
    identityCheckMetadata: {
      numberOfProfileCheckAttemptsLeft: checksLeft,
      shouldPerformCreditHeaderCheck: false,
    },
    creditHeaderCheckEnabled: false,
    biometricCheckEnabled: hasScan,
    biometricCheckProgress,
    nzPolicyV2Enabled: false,
    usInStoreIDStatus: isVerified ? 'VERIFIED' : 'NOT_VERIFIED',
  };
};

const isRejected = (...surnames: (string | undefined)[]) => surnames.includes(REJECTED_SURNAME);

/** Two papers are enough. */
const addDocument = (consumer: Consumer, type: Document['type'], surname?: string) => {
  const identity = identityOf(consumer);
  const status = isRejected(surname, consumer.surname) ? 'REJECTED' : 'VERIFIED';
  identity.documents.push({ type, status });
  const papers = identity.documents.filter(held => held.type !== 'PROFILE');
  if (papers.filter(held => held.status === 'VERIFIED').length >= 2) identity.isVerified = true;
  return { status };
};

interface Paper {
  name?: { surname?: string } | string;
  surname?: string;
  licenceNumber?: string;
}

const surnameOf = ({ name, surname }: Paper) =>
  typeof name === 'string' ? name.split(' ').at(-1) : (name?.surname ?? surname);

export const identities = async (server: FastifyInstance) => {
  server.get('/v1/consumers/identities', async request => record(consumerOf(request)));

  server.get('/v1/consumers/identities/passport/countries', async request => {
    consumerOf(request);
    return PASSPORT_COUNTRIES;
  });

  server.post('/v1/consumers/identities/profile', async request => {
    const consumer = consumerOf(request);
    if (addressesOf(consumer).home.line1?.includes(UNKNOWN_STREET)) {
      throw new ApiError(422, 'invalid_address');
    }
    const identity = identityOf(consumer);
    const status = isRejected(consumer.surname) ? 'REJECTED' : 'VERIFIED';
    identity.documents.push({ type: 'PROFILE', status });
    identity.checksLeft = Math.max(identity.checksLeft - 1, 0);
    if (status === 'VERIFIED') identity.isVerified = true;
    return { status };
  });

  server.post('/v1/consumers/identities/profile-credit-header', async request => {
    const rejected = isRejected(consumerOf(request).surname);
    return {
      status: rejected ? 'REJECTED' : 'VERIFIED',
      rejectedCreditBureaus: rejected ? ['NORTHERN'] : [],
    };
  });

  server.post<{ Body: Paper }>('/v1/consumers/identities/drivers-licence', async request => {
    if (request.body.licenceNumber === TAKEN_LICENCE) throw new ApiError(409, 'duplicate_identity');
    return addDocument(consumerOf(request), 'DRIVERS_LICENCE', surnameOf(request.body));
  });
  server.post<{ Body: Paper }>('/v1/consumers/identities/medicare', async request =>
    addDocument(consumerOf(request), 'MEDICARE', surnameOf(request.body)),
  );
  server.post<{ Body: Paper }>('/v1/consumers/identities/passport', async request =>
    addDocument(consumerOf(request), 'PASSPORT', surnameOf(request.body)),
  );

  server.post('/v1/consumers/identities/biometric/applicants', async request => {
    const { id } = consumerOf(request);
    return { applicantId: `applicant-${id}`, sdkToken: `capture-${id}` };
  });
  server.post('/v1/consumers/identities/biometric/checks', async request => {
    identityOf(consumerOf(request)).scannedAt = Date.now();
    return {};
  });

  server.post<{ Body: Record<string, string> }>(
    '/v1/consumers/identities/national-id-number',
    async request => {
      const consumer = consumerOf(request);
      if (Object.values(request.body).includes('0000')) throw new ApiError(422, 'invalid_object');
      identityOf(consumer).isVerified = true;
      return { status: 'VERIFIED' };
    },
  );
};
