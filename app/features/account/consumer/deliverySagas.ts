import { isValidPhoneNumber } from '#/core/helpers/validators/isValidPhoneNumber';
import { t } from '#/core/i18n/I18n';
import { returnTo } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { action, type Action } from '#/core/state/actions';
import { ask, put } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { mapToDeliveryAddress } from '#/features/account/address/mapAddress';
import * as actions from './actions';
import { getConsumerDeliveryAddresses } from './selectors';
import type { DeliveryAddress } from './types';

/** The list shows no errors of its own. */
const failureToast = () => showToast({ content: t('errors.default2'), type: 'FAILURE' });

export function* doConsumerDeliveryAddressesFetch(): Saga {
  yield* request({
    successType: actions.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS,
    failureType: actions.FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerDeliveryAddressRequest,
    reads: 'account',
  });
}

const listAgain = () =>
  ask(actions.fetchConsumerDeliveryAddresses(), actions.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS);

const findAddress = (state: RootState, id: DeliveryAddress['id']) =>
  getConsumerDeliveryAddresses(state).find(listed => listed.id === id);

const DETAILS = [
  'name',
  'phoneNumber',
  'address1',
  'address2',
  'suburb',
  'state',
  'postcode',
] as const;

const findAdded = (state: RootState, sent: Pick<DeliveryAddress, (typeof DETAILS)[number]>) =>
  getConsumerDeliveryAddresses(state).find(listed =>
    DETAILS.every(detail => (listed[detail] ?? '') === (sent[detail] ?? '')),
  );

export function* doConsumerDeliveryAddressesCreate({
  deliveryAddress: { address, ...details },
}: Action<typeof actions.CREATE_CONSUMER_DELIVERY_ADDRESS>): Saga {
  if (!isValidPhoneNumber(details.phoneNumber).isValid) {
    yield* put(action(actions.VALIDATE_DELIVERY_PHONE_FAILURE));
    return;
  }
  const sent = { ...details, ...mapToDeliveryAddress(address, address.countryCode) };
  const outcome = yield* request({
    successType: actions.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
    failureType: actions.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE,
    apiFunction: apiEndpoints.doCreateConsumerDeliveryAddressRequest,
    apiArgumentsArray: [sent],
    changes: 'account',
    readBack: { load: listAgain, find: state => findAdded(state, sent) },
  });
  if (outcome.type === actions.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE) return;

  if (details.preferred) yield* put(actions.updateConsumerDeliveryPreferred(outcome.data.id));
  yield* put(actions.fetchConsumerDeliveryAddresses());
  returnTo('updateDeliveryAddress', 'addDeliveryAddress', 'addDeliveryAddressForm');
  const content = t('consumer.deliveryAddress.addDeliveryAddress.successToast');
  yield* put(showToast({ content, type: 'SUCCESS' }));
}

export function* doConsumerDeliveryAddressPreferredUpdate({
  id,
}: Action<typeof actions.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED>): Saga {
  const { type } = yield* request({
    successType: actions.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCESS,
    failureType: actions.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerDeliveryAddressRequest,
    apiArgumentsArray: [id],
    changes: 'account',
    readBack: { load: listAgain, find: state => findAddress(state, id)?.preferred },
  });
  yield* put(
    type === actions.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCESS
      ? actions.fetchConsumerDeliveryAddresses()
      : failureToast(),
  );
}

export function* doConsumerDeliveryAddressesDelete({
  id,
}: Action<typeof actions.DELETE_CONSUMER_DELIVERY_ADDRESS>): Saga {
  const { type } = yield* request({
    successType: actions.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
    failureType: actions.DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE,
    apiFunction: apiEndpoints.doDeleteConsumerDeliveryAddressRequest,
    apiArgumentsArray: [id],
    changes: 'account',
    readBack: { load: listAgain, find: state => !findAddress(state, id) },
  });
  yield* put(
    type === actions.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS
      ? actions.fetchConsumerDeliveryAddresses()
      : failureToast(),
  );
}
