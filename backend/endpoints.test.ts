/*
 * Calls each member of the app's endpoint collection against a running back-end and checks that an
 * answer comes. ask finds the arguments for a member by its name: either a complete list, or first
 * the session values of its family and then its own. answerOf then tells a refusal, which passes,
 * from a missing route, a rejected token or a crash. Tests are made from the collection's keys, so
 * a new member is covered as soon as it is added.
 */
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { bankAccountEndpoints } from '#/core/requests/endpoints/bankAccounts';
import { cardEndpoints } from '#/core/requests/endpoints/cards';
import { cashbackEndpoints } from '#/core/requests/endpoints/cashback';
import { consumerEndpoints } from '#/core/requests/endpoints/consumer';
import { disputeEndpoints } from '#/core/requests/endpoints/disputes';
import { identityEndpoints } from '#/core/requests/endpoints/identity';
import { lumoraCardEndpoints } from '#/core/requests/endpoints/lumoraCard';
import { mobileApiProxyEndpoints } from '#/core/requests/endpoints/mobileApiProxy';
import { orderEndpoints } from '#/core/requests/endpoints/orders';
import { paymentEndpoints } from '#/core/requests/endpoints/payments';
import { storeDirectoryEndpoints } from '#/core/requests/endpoints/storeDirectory';
import type { LegacyApiError } from '#/core/requests/types';
import { logIn, runBackEnd, type Session } from './runForTests';
import { findByEmail } from './state/consumers';
import { createDeviceCredential } from './state/sessions';

const backEnd = runBackEnd();
/**
 * Unset until the first beforeEach has run. Tables that need it hold functions, since reading it
 * while the module loads would fail.
 */
let session: Session;
beforeEach(async () => {
  // A new session for each test, so the ones that log out or delete a credential don't hand a used
  // token to the next.
  session = await logIn('jordan@mail.test');
});

type Member = (...args: unknown[]) => unknown;
/**
 * The first of two calls: most families take the session's values and return the function that
 * takes the real arguments.
 */
type Outer = () => unknown[];

const core: Outer = () => [session.accessToken, session.region];
/**
 * The order of these values is what the members expect by position. The proxy family has the
 * country first, and the directory family below has no region.
 */
const proxy: Outer = () => [session.countryCode, session.accessToken, session.region];
const directory: Outer = () => [session.countryCode, session.accessToken];

/**
 * A function, so that ask makes a new form when the test runs.
 */
const form = () => new FormData();
/**
 * Two steps on purpose. The path is given as the table is built, but the address is read by the
 * inner function, which ask calls during the test.
 */
const directoryUrl = (path: string) => () => `${backEnd.address}/directory/v1/${path}?locale=en-US`;

/** Of members whose first argument isn't just an id. Functions are called when the back-end runs. */
const ARGUMENTS: Record<string, unknown[]> = {
  doUpdateConsumerVerificationStep: [{ workflowId: 1, verificationStep: 'ChangeEmail-VerifySms' }],
  doUpdateConsumerEmailStart: [],
  doUpdateConsumerMobileStart: [],
  doAddFlyerDetails: [{ flyerDetails: { memberId: '1234567', surname: 'Lee' } }],
  doRemoveFlyerDetails: [{ flyerDetails: { memberId: '1234567' } }],
  doInitInstallmentCardPaymentRequest: [[1]],
  doInitInstallmentBankAccountPaymentRequest: [[1]],
  doInitPartialCardPaymentRequest: [{ amount: '1.00', currency: 'USD' }, 1],
  doInitPartialBankAccountPaymentRequest: [{ amount: '1.00', currency: 'USD' }, 1],
  doConfirmReportCard: [['1'], false],
  doCompleteSchemeCardAddition: ['1', true],
  doReportProblemRequest: ['1', form],
  doRejectDisputeRequest: ['1', form],
  doFinaliseOrderReturn: [{ orderReturnedId: 1 }],
  doCreateConsumerProfileRequest: [{ name: { surname: 'Lee' }, dob: '1990-01-01', address: {} }],
  doUpdateConsumerProfileRequest: [{ name: { surname: 'Lee' }, dob: '1990-01-01', address: {} }],
  doCreateLicenceIdentity: [{ surname: 'Lee' }, 'US'],
  doCreateLicenceIdentityWithDlCardNumber: [{ surname: 'Lee' }, 'US'],
  doCreateMedicareIdentity: [{}],
  doCreatePassportIdentity: [{}],
  doCreatePreApprovalRequest: [null, 1],
  doCancelPreApprovalRequest: [1],
  doCardProvisionScanRequest: [],
  doPostAppPublicKey: [[1, 2]],
  doActivateLoyaltyOffersRequest: [[9001]],
  doDeleteConsumerInboxRequest: [[1]],
  doAddFavoriteRequest: [{ type: 'SHOP', id: 20_001 }],
  doRemoveFavoriteRequest: [{ type: 'SHOP', entity: { id: 20_001 } }],
  doCreateMembershipCreditCheckRequest: [{ name: { surname: 'Lee' } }],
  doFetchStoresById: [[20_001]],
  doFetchProductsById: [['product-20001-1']],
  doFetchCategories: [],
  doFetchFeaturedCategories: ['featured'],
  doFetchCategoryStores: [directoryUrl('categories/women/stores'), ['has_offer'], 'relevance'],
  doFetchCategoryStoresPersonal: ['women', [], 'relevance'],
  doFetchCategoryFeaturedStores: [directoryUrl('categories/women/stores')],
  doFetchCategoryProducts: [directoryUrl('categories/women/products')],
  doSearchStores: ['home', false, undefined, false, [], 'relevance', 'id'],
  doListCategoryLocations: ['', 'food'],
  doExchangeAppleTokenForPaymentToken: [
    '1',
    {},
    {},
    'key',
    () => `${backEnd.address}/card-vault/wallet-tokens`,
  ],
  doGetGeocode: [{ postcode: '94104' }, 'US'],
};

/**
 * Ties each group of endpoints to the session values its members take first. outerOf takes the
 * first group that has the name, so order would matter if two shared one.
 */
const FAMILIES: [endpoints: object, outer: Outer][] = [
  [consumerEndpoints, core],
  [orderEndpoints, core],
  [paymentEndpoints, core],
  [cardEndpoints, core],
  [bankAccountEndpoints, core],
  [identityEndpoints, core],
  [disputeEndpoints, core],
  [lumoraCardEndpoints, core],
  [cashbackEndpoints, core],
  [mobileApiProxyEndpoints, proxy],
  [storeDirectoryEndpoints, directory],
];

const email = 'jordan@mail.test';

/** Members that take all their arguments at once. */
const DIRECT: Record<string, () => unknown[]> = {
  // These lists are functions as a whole, so session and address are read at the time of the call.
  // They are passed on as they are, without the step in ask that calls functions among the
  // arguments.
  doLoginRequest: () => [email, 'Sunny-Day-42', null],
  doLoginWithPhoneRequest: () => ['4155550132', 'Sunny-Day-42', 'US', null],
  // The credential is created just before the request that uses it, for the consumer with the
  // email above.
  doDeviceLoginRequest: () => [createDeviceCredential(findByEmail(email)!), null],
  do2FAVerificationCodeRequest: () => [email, 'SMS'],
  do2FAVerificationCheckRequest: () => [email, '123456', null],
  doRequestPasswordRequest: () => [email, 'SMS'],
  doPasswordResetTokenCheckRequest: () => [email, '123456'],
  doPasswordRequest: () => [email, 'short', '123456'],
  doEmailRecoveryTwoFactorChallengesCheck: () => [email, '123456', {}, 'US'],
  doEmailRecoveryPasswordResetConfirm: () => [email, 'short', '123456', {}, 'US'],
  doSendResetLinkRequest: () => [{ email }],
  doMobileInformation: () => ['4155550132', 'US'],
  doEmailInformation: () => [email],
  doRegisterRequest: () => ['somebody@mail.test', 'Sunny-Day-42', '4155559999', 'US'],
  doVerifyRequest: () => ['1', '123456'],
  doResendVerifyRequest: () => ['1'],
  doCreateDeviceCredentialRequest: () => [session.accessToken],
  doDeleteDeviceCredentialRequest: () => [session.accessToken],
  doLogoutRequest: () => [session.accessToken],
  doFetchSMSStatus: () => [],
  doTokenizeCardRequest: () => [`${backEnd.address}/card-vault/tokenise`, '1', {}],
  // The second pair of brackets is needed here: ask doesn't unwrap arguments from this table, so
  // the member would get a function instead of an address.
  doSearchStoresPaginate: () => [directoryUrl('stores')()],
  doListLocationPlaceDetails: () => [20_001, 1, ''],
  doFetchFeed: () => [{ offset: 0, pageSize: 10, type: 'SHOP_PROXY_REQUEST' }],
  doFetchRecommendedProductCollection: () => [],
  deFetchStorefrontsIdList: () => [],
  doFetchStorefrontFromStorefrontMangerById: () => [20_003],
  floodlightAppSignUp: () => ['US', null],
  floodlightAppLogin: () => ['US', null],
  floodlightPurchase: () => ['US', null, {}],
  doSponsoredSearchRequest: () => ['home', 3, 'searchbox', 'ua', 'rfr'],
  doSponsoredBiddingSearchRequest: () => ['home', 3, 'searchbox', 'ua', 'rfr', 7],
  doSponsoredProductSearchRequest: () => ['dress', 3, 4],
  doSponsoredSearchAdvertiserRequest: () => [],
};

const outerOf = (name: string) => FAMILIES.find(([endpoints]) => name in endpoints)?.[1];

const ask = (name: string) => {
  // The collection's type has no index by plain string, hence the detour through unknown.
  const member = (apiEndpoints as unknown as Record<string, Member>)[name];
  if (DIRECT[name]) return member(...DIRECT[name]());
  // Three times '1' suits members that take ids, as JavaScript ignores surplus arguments. An empty
  // list in ARGUMENTS is kept and means a call with none, because ?? replaces just null and
  // undefined.
  const args = (ARGUMENTS[name] ?? ['1', '1', '1']).map(arg =>
    typeof arg === 'function' ? arg() : arg,
  );
  // For doFetchStoresById this becomes member(countryCode, accessToken)([20001]). A name without a
  // family gets an empty first call.
  return (member(...(outerOf(name)?.() ?? [])) as Member)(...args);
};

/** A refusal is an answer too; a path that nobody serves, a turned away token and a crash aren't. */
const answerOf = async (request: unknown) => {
  try {
    // The await has to stay: returning the bare promise would let its rejection pass by the catch
    // below.
    return await request;
  } catch (failure) {
    // Object() turns null or undefined into an empty object, so taking it apart can't throw. Such
    // a failure has no error code and is rethrown below.
    const { error, json }: LegacyApiError = Object(failure);
    // A refusal without a message still counts as served, as long as it has an error code.
    const isServed = error && !json?.message?.startsWith('Nothing answers');
    // A 401 fails the test just when its errorCode is 'unauthorized'. With another code, such as
    // one for a wrong password, it is an answer.
    if (!isServed || error === 500 || (error === 401 && json?.errorCode === 'unauthorized')) {
      throw new Error(json?.message ?? String(failure), { cause: failure });
    }
    // A refusal without a body comes back as undefined here, and the test then fails.
    return json;
  }
};

test.each(Object.keys(apiEndpoints))('%s is answered', async name => {
  // null passes as an answer, undefined doesn't. If ask itself throws, answerOf is never reached
  // and the test fails with that error.
  await expect(answerOf(ask(name))).resolves.toBeDefined();
});
