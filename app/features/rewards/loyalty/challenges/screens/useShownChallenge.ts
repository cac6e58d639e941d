import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { clearGPCFromInvite, getLoyaltyGPC, gpcGetTeam } from '../../actions';
import {
  getFirstGPCId,
  getGPCByUuid,
  getGPCFromInvite,
  getGPCLoadingStates,
} from '../../selectors';

interface Wanted {
  /** Without it, the first challenge of the list. */
  gpcId?: string;
  /** A team that invites the consumer. */
  teamId?: string;
}

interface LeavingNavigation {
  addListener: (event: 'beforeRemove', listener: () => void) => () => void;
}

/** The challenge to show. What is missing is asked for once, and again on `retry`. */
export const useShownChallenge = ({ gpcId, teamId }: Wanted) => {
  const dispatch = useAppDispatch();
  const { isFetching, errorMessage } = useAppSelector(getGPCLoadingStates);
  const firstId = useAppSelector(getFirstGPCId);
  const wantedId = gpcId ?? firstId;
  const listed = useAppSelector(getGPCByUuid(wantedId));
  const fromInvite = useAppSelector(getGPCFromInvite);
  // Who has joined the challenge already sees the own team.
  const invited = teamId && !listed?.isOptedIn ? fromInvite : null;
  const challenge = invited ?? listed;

  const askedTeam = useRef<string>(undefined);
  const hasAskedForList = useRef(false);

  const load = useEffectEvent(() => {
    const isInvited = !challenge?.isOptedIn && challenge?.teamCurrentStatus?.teamUuid !== teamId;
    if (teamId && isInvited && askedTeam.current !== teamId) {
      askedTeam.current = teamId;
      dispatch(gpcGetTeam(wantedId, teamId));
    } else if (!teamId && !firstId && !hasAskedForList.current) {
      hasAskedForList.current = true;
      dispatch(getLoyaltyGPC());
    }
  });
  useEffect(() => {
    if (!isFetching) load();
  }, [isFetching, gpcId, teamId]);

  const navigation = useNavigation<LeavingNavigation>();
  useEffect(
    () => navigation.addListener('beforeRemove', () => dispatch(clearGPCFromInvite())),
    [dispatch, navigation],
  );

  const retry = () => {
    askedTeam.current = undefined;
    dispatch(getLoyaltyGPC());
  };
  const isAwaited = Boolean(teamId) && !listed?.isOptedIn && !fromInvite;
  return {
    challenge,
    isLoading: isFetching || (isAwaited && !errorMessage),
    hasFailed: Boolean(errorMessage),
    retry,
  };
};
