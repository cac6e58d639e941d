import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { addressesOf, type Address } from '../../state/account/addresses';
import { checkAddress, checkAge } from '../../state/account/profileChecks';
import { toInternational, type Consumer } from '../../state/consumers';
import { moneyOf } from '../../state/money';
import { ordersOf } from '../../state/orders/orders';
import { repaymentContract, spendable, standingOf } from '../../state/orders/standing';
import { walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';
import { linkedFlyer } from './account';

const TAKEN_SURNAME = 'Duplicate';
const REFUSED_SURNAME = 'Invalid';

interface Profile {
  name: { givenNames: string; otherGivenNames?: string; surname: string };
  dob: string;
  address: Address;
}

interface NewProfile extends Profile {
  preferredLocale?: string;
  fiscalCode?: string;
  nationalId?: string;
}

const profileOf = (consumer: Consumer): Profile => ({
  name: {
    givenNames: consumer.givenNames,
    otherGivenNames: consumer.otherGivenNames,
    surname: consumer.surname,
  },
  dob: consumer.dob,
  address: addressesOf(consumer).home,
});

const changeProfile = (consumer: Consumer, { name, dob, address }: Profile) => {
  checkAge(dob);
  checkAddress(address);
  if (name.surname === TAKEN_SURNAME) throw new ApiError(409, 'duplicate_identity');
  const { givenNames, otherGivenNames, surname } = name;
  Object.assign(consumer, { givenNames, otherGivenNames, surname, dob, profileConfirmed: true });
  addressesOf(consumer).home = { countryCode: consumer.countryCode, ...address };
  return profileOf(consumer);
};

/** Italy and Spain make no account without the national id. It isn't kept. */
const createProfile = (consumer: Consumer, profile: NewProfile) => {
  const lacksId =
    (consumer.countryCode === 'IT' && !profile.fiscalCode) ||
    (consumer.countryCode === 'ES' && !profile.nationalId);
  if (lacksId || profile.name.surname === REFUSED_SURNAME) {
    throw new ApiError(422, 'invalid_registration');
  }
  const created = changeProfile(consumer, profile);
  consumer.preferredLocale = profile.preferredLocale ?? consumer.preferredLocale;
  return created;
};

export const consumerRecord = (consumer: Consumer) => {
  const { accountStatus, isSelfExcluded, selfExclusionReason } = standingOf(consumer);
  return {
    id: consumer.id,
    email: consumer.email,
    mobileNumber: toInternational(consumer),
    profileConfirmed: consumer.profileConfirmed,
    profile: consumer.profileConfirmed ? profileOf(consumer) : null,
    countryCode: consumer.countryCode,
    preferredPaymentMethod: walletOf(consumer).preferredMethod,
    posCardEligible: true,
    posBarcodeEligible: true,
    accountStatus,
    orderHistoryPresent: ordersOf(consumer).length > 0,
    frozenStatus: {
      accountFrozen: isSelfExcluded,
      selfExclusion: isSelfExcluded,
      selfExclusionReason,
    },
    qantasFrequentFlyer: linkedFlyer(consumer).flyer,
  };
};

export const consumers = async (server: FastifyInstance) => {
  server.get('/v1/consumers', async request => {
    const consumer = consumerOf(request);
    if (consumer.behaviour === 'record-fails') throw new ApiError(500, 'internal_error');
    return consumerRecord(consumer);
  });

  server.post<{ Body: NewProfile }>('/v1/consumers/profile', async request =>
    createProfile(consumerOf(request), request.body),
  );

  server.put<{ Body: Profile }>('/v1/consumers/profile', async request =>
    changeProfile(consumerOf(request), request.body),
  );

  server.put<{ Body: Address }>('/v1/consumers/profile/address', async request => {
    const consumer = consumerOf(request);
    checkAddress(request.body);
    addressesOf(consumer).home = { countryCode: consumer.countryCode, ...request.body };
    return profileOf(consumer);
  });

  server.get('/v1/consumers/limit', async request => {
    const consumer = consumerOf(request);
    const limit = spendable(consumer);
    return {
      creditLimit: moneyOf(consumer, limit),
      repaymentContract: repaymentContract(consumer, limit),
    };
  });
};
