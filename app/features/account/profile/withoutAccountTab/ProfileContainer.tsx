import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { LMAccountDeactivatedNotification } from '#/features/account/consumer/components/LMAccountDeactivatedNotification';
import { getIsAccountSelfDeactivated, getIsFetching } from '#/features/account/consumer/selectors';
import { getLoyaltyStatus } from '#/features/rewards/loyalty/selectors';
import { ProfileRow } from '../components/ProfileRow';
import { ProfileTabTerms } from '../components/ProfileTabTerms';
import { LoyaltyStanding } from './LoyaltyStanding';
import { ProfileHeaderV1 } from './ProfileHeaderV1';
import { ProfileHighlights } from './ProfileHighlights';
import { useProfileRows } from './useProfileRows';

const getIsLoading = (state: RootState) =>
  getLoyaltyStatus(state).isFetching && getIsFetching(state);

export const ProfileContainer = () => {
  const rows = useProfileRows();
  const isLoading = useAppSelector(getIsLoading);
  const isDeactivated = useAppSelector(getIsAccountSelfDeactivated);
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      {isDeactivated ? <LMAccountDeactivatedNotification /> : null}
      <LMLoadingContainer isLoading={isLoading} style={s.pa0}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={s.pb3}>
          <ProfileHeaderV1 />
          <LoyaltyStanding />
          <ProfileHighlights />
          {rows.map(row => (
            <ProfileRow key={row.label} item={row} />
          ))}
          <ProfileTabTerms />
        </ScrollView>
      </LMLoadingContainer>
    </SafeAreaView>
  );
};
