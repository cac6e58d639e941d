import { createSelector } from 'reselect';

import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import type { RootState } from '#/core/state/types';

const getFlyer = (state: RootState) => state.linkedAccounts.qantasFrequentFlyer;

export const getFlyerMemberId = (state: RootState) => getFlyer(state).memberId;
export const getFlyerSurname = (state: RootState) => getFlyer(state).surname;
export const getFlyerLinkedAt = (state: RootState) => getFlyer(state).linkedAt;
export const getIsFlyerPosting = (state: RootState) => getFlyer(state).isPosting;
export const getFlyerErrorMessage = (state: RootState) => getFlyer(state).errorMessage;

export const getIsFlyerLinked = createSelector(
  [getFlyerMemberId, getFlyerSurname],
  (memberId, surname) => Boolean(memberId && surname),
);

export const getIsQantasFlyerFeaturedEnabled = (state: RootState) =>
  isFeatureFlagEnabled(state, 'qantas-frequent-flyer-enabled');

/** Governs new links only: a linked member can still see and remove theirs. */
export const getIsQantasFlyerRegisterFeaturedEnabled = (state: RootState) =>
  isFeatureFlagEnabled(state, 'qantas-frequent-flyer-registration-enabled');
