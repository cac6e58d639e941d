import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { RootState } from '#/core/state/types';
import { getIdStatusType } from '#/features/comingIn/idCheck/selectors';
import {
  clearPreApprovalError,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  initiateGetPreApprovalSummaryFlow,
} from './actions';
import {
  getCurrentPreApproval,
  getCurrentPreApprovalSummary,
  getPreApprovalError,
} from './selectors';

const getIsMissing = (state: RootState) =>
  !getCurrentPreApproval(state) &&
  !getCurrentPreApprovalSummary(state) &&
  !getPreApprovalError(state);

const getIsAsking = (state: RootState) => IsLoading(state, INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW);

/** What a run holds only on its way, such as an error that its next step clears, doesn't count. */
const getIsAnswered = (state: RootState) => !getIsMissing(state) && !getIsAsking(state);

/**
 * Asks for a summary while the screen is focused and holds neither one, nor a pre-approval, nor an error.
 * A run may end with none of the three: the next one then waits until something has changed.
 */
export const useAskForSummary = (mayAsk: boolean) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isMissing = useAppSelector(getIsMissing);
  const isAnswered = useAppSelector(getIsAnswered);
  const idStatus = useAppSelector(getIdStatusType);
  const hasAsked = useRef(false);

  useEffect(() => {
    hasAsked.current = false;
  }, [isAnswered, idStatus]);

  useEffect(() => {
    // The run itself covers the screen with an identity check. Who backs out of that isn't sent there again.
    if (!isFocused && !getIsAsking(getStore().getState())) hasAsked.current = false;
  }, [isFocused]);

  useEffect(() => {
    const error = getPreApprovalError(getStore().getState());
    if (isFocused && error?.mayPass) dispatch(clearPreApprovalError());
  }, [dispatch, isFocused]);

  useEffect(() => {
    if (!isFocused || !isMissing || !mayAsk || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(initiateGetPreApprovalSummaryFlow());
  }, [dispatch, isFocused, isMissing, mayAsk, idStatus]);
};
