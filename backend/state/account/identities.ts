import type { IdentitiesAnswer } from '#/features/comingIn/idCheck/types';
import { ApiError } from '../../errors';
import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';
import { addressesOf } from './addresses';

export type PaperType = 'DRIVERS_LICENCE' | 'MEDICARE' | 'PASSPORT';
type Verdict = 'VERIFIED' | 'REJECTED';

interface Identity {
  documents: { type: PaperType | 'PROFILE'; status: Verdict }[];
  /** Set once the check is over. */
  result: 'VERIFIED' | 'FAILED' | null;
  hasTriedCreditHeader: boolean;
  scanSubmits: number;
  scannedAt: number | null;
  isVerifiedInStore: boolean;
  wrongDigits: number;
}

interface Course {
  creditHeader?: Verdict | 'notPerformed';
  scan?: 'firstSubmitFails' | 'unreadable';
}

/** The surnames whose profile is rejected, with what becomes of the checks after it. */
const COURSES = new Map<string, Course>([
  ['Reject', { creditHeader: 'VERIFIED' }],
  ['Unlisted', { creditHeader: 'REJECTED' }],
  ['Unchecked', { creditHeader: 'notPerformed' }],
  ['Papers', {}],
  ['Retry', { scan: 'firstSubmitFails' }],
  ['Blurry', { scan: 'unreadable' }],
]);
const OUTAGE_SURNAME = 'Outage';
const UNKNOWN_STREET = 'Nowhere';

/** The last four characters of a document's number, or the four digits of the US check. */
const ENDINGS = { refused: '0000', doubtful: '1111', outage: '5555', taken: '9999' };

const CHECKED_COUNTRIES = ['AU', 'NZ', 'GB'];
const PROFILE_CHECKS = 2;
const MOST_REJECTIONS = 3;
export const SCAN_TIME = 5000;

const identityOf = perConsumer(({ hasHistory, behaviour, serviceCard }): Identity => ({
  documents: hasHistory ? [{ type: 'PROFILE', status: 'VERIFIED' }] : [],
  result: hasHistory ? 'VERIFIED' : behaviour === 'id-check-failed' ? 'FAILED' : null,
  hasTriedCreditHeader: false,
  scanSubmits: 0,
  scannedAt: null,
  isVerifiedInStore: hasHistory && serviceCard !== 'none',
  wrongDigits: 0,
}));

const outage = () => new ApiError(500, 'internal_error');
const courseOf = ({ surname }: Consumer) => COURSES.get(surname);

const isUnderFirstNzPolicy = ({ countryCode, email }: Consumer) =>
  countryCode === 'NZ' && email.startsWith('policy1');

const profileChecksLeft = ({ documents }: Identity) =>
  Math.max(PROFILE_CHECKS - documents.filter(({ type }) => type === 'PROFILE').length, 0);

const statusOf = (consumer: Consumer) => {
  if (!CHECKED_COUNTRIES.includes(consumer.countryCode)) return 'NOT_REQUIRED';
  const { result, documents } = identityOf(consumer);
  const isPartial = documents.some(({ status }) => status === 'VERIFIED');
  return result ?? (isPartial ? 'PARTIAL_VERIFIED' : 'NOT_VERIFIED');
};

/** One document is enough, but for a doubtful one and under New Zealand's first policy: then it takes two kinds. */
const file = (consumer: Consumer, document: Identity['documents'][number], isDoubtful = false) => {
  const identity = identityOf(consumer);
  identity.documents.push(document);
  const having = (verdict: Verdict) =>
    identity.documents.filter(({ status }) => status === verdict).map(({ type }) => type);

  if (document.status === 'VERIFIED') {
    const needed = isDoubtful || isUnderFirstNzPolicy(consumer) ? 2 : 1;
    if (new Set(having('VERIFIED')).size >= needed) identity.result ??= 'VERIFIED';
  } else if (having('REJECTED').filter(type => type !== 'PROFILE').length >= MOST_REJECTIONS) {
    identity.result ??= 'FAILED';
  }
  return { status: document.status };
};

const settleScan = (consumer: Consumer) => {
  const identity = identityOf(consumer);
  if (identity.scannedAt === null) return 'NOT_STARTED';
  if (Date.now() - identity.scannedAt < SCAN_TIME) return 'CHECK_SUBMITTED';
  identity.result ??= courseOf(consumer)?.scan === 'unreadable' ? 'FAILED' : 'VERIFIED';
  return 'CHECK_COMPLETED';
};

/** Absent unless a scan has shown who the consumer is. */
export const scanPassedAt = (consumer: Consumer) => {
  settleScan(consumer);
  const { result, scannedAt } = identityOf(consumer);
  return scannedAt !== null && result === 'VERIFIED'
    ? new Date(scannedAt + SCAN_TIME).toISOString()
    : undefined;
};

export const mayBuy = (consumer: Consumer) => {
  settleScan(consumer);
  return ['VERIFIED', 'NOT_REQUIRED'].includes(statusOf(consumer));
};

export const identitiesRecord = (consumer: Consumer): IdentitiesAnswer => {
  const { countryCode } = consumer;
  const biometricCheckProgress = settleScan(consumer);
  const identity = identityOf(consumer);
  const isHeaderDue =
    countryCode === 'AU' && !identity.hasTriedCreditHeader && !!courseOf(consumer)?.creditHeader;
  const inStoreStatus = identity.isVerifiedInStore ? 'VERIFIED' : 'NOT_VERIFIED';
  return {
    identityCheckStatus: statusOf(consumer),
    identityDocuments: identity.documents,
    identityCheckMetadata: {
      numberOfProfileCheckAttemptsLeft: profileChecksLeft(identity),
      shouldPerformCreditHeaderCheck: isHeaderDue,
    },
    creditHeaderCheckEnabled: countryCode === 'AU',
    biometricCheckEnabled: countryCode === 'GB',
    biometricCheckProgress,
    nzPolicyV2Enabled: countryCode === 'NZ' && !isUnderFirstNzPolicy(consumer),
    usInStoreIDStatus: countryCode === 'US' ? inStoreStatus : 'NOT_REQUIRED',
  };
};

export const checkProfile = (consumer: Consumer) => {
  if (consumer.surname === OUTAGE_SURNAME) throw outage();
  if (addressesOf(consumer).home.line1?.includes(UNKNOWN_STREET)) {
    throw new ApiError(422, 'invalid_address');
  }
  if (!profileChecksLeft(identityOf(consumer))) throw new ApiError(422, 'max_attempts_reached');
  return file(consumer, { type: 'PROFILE', status: courseOf(consumer) ? 'REJECTED' : 'VERIFIED' });
};

export const checkCreditHeader = (consumer: Consumer) => {
  const identity = identityOf(consumer);
  const status = courseOf(consumer)?.creditHeader ?? 'notPerformed';
  identity.hasTriedCreditHeader = true;
  if (status === 'notPerformed') throw new ApiError(422, 'verification_not_performed');
  if (status === 'REJECTED') return { status, rejectedCreditBureaus: ['EQUIFAX', 'GREENID'] };
  identity.result ??= 'VERIFIED';
  return { status };
};

/** The number itself isn't kept. */
export const checkPaper = (consumer: Consumer, type: PaperType, number = '') => {
  const ending = number.slice(-4);
  if (ending === ENDINGS.outage) throw outage();
  if (ending === ENDINGS.taken) throw new ApiError(409, 'duplicate_identity');
  const status = !number || ending === ENDINGS.refused ? 'REJECTED' : 'VERIFIED';
  return file(consumer, { type, status }, ending === ENDINGS.doubtful);
};

export const submitScan = (consumer: Consumer) => {
  const identity = identityOf(consumer);
  identity.scanSubmits += 1;
  if (identity.scanSubmits === 1 && courseOf(consumer)?.scan === 'firstSubmitFails') throw outage();
  identity.scannedAt = Date.now();
};

export const checkLastFourDigits = (consumer: Consumer, digits?: string) => {
  const identity = identityOf(consumer);
  if (digits === ENDINGS.outage) throw outage();
  if (digits === ENDINGS.refused || identity.wrongDigits >= MOST_REJECTIONS) {
    throw new ApiError(422, 'max_attempts_reached');
  }
  if (!digits || digits === ENDINGS.doubtful) {
    identity.wrongDigits += 1;
    return { status: 'NOT_VERIFIED' };
  }
  identity.isVerifiedInStore = true;
  return { status: 'VERIFIED' };
};
