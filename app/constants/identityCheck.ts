/** Starts every action type of the identity check. */
const ID_CHECK_PREFIX = 'idCheck/';

export const ID_SUCCESS_TYPES = [
  `${ID_CHECK_PREFIX}VERIFY_LICENCE_SUCCESS`,
  `${ID_CHECK_PREFIX}VERIFY_MEDICARE_SUCCESS`,
  `${ID_CHECK_PREFIX}VERIFY_PASSPORT_SUCCESS`,
];
