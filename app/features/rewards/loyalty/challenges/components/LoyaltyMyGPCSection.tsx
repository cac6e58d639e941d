import { View } from 'react-native';

import { useFocusEvent } from '#/core/analytics/useFocusEvent';
import { t } from '#/core/i18n/I18n';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { softShadow } from '#/core/styles/softShadow';
import { s } from '#/core/styles/tachyons';
import { getLoyaltyGPC } from '../../actions';
import { LoyaltySectionHeader } from '../../offers/LoyaltySectionHeader';
import { getMyGroupPointChallenges } from '../../selectors';
import { LoyaltyMyGPCCard } from './LoyaltyMyGPCCard';

interface Props {
  screenContext: string;
}

const Placeholder = () => (
  <View style={[s.bg_white, s.br4, s.pa3, s.mh3, s.mv2, softShadow]}>
    <View style={[s.flx_row, s.jcsb, s.mb3]}>
      <LMHorizontalLoader width="60%" />
      <LMHorizontalLoader width="20%" />
    </View>
    <LMHorizontalLoader width="100%" />
  </View>
);

export const LoyaltyMyGPCSection = ({ screenContext }: Props) => {
  const dispatch = useAppDispatch();
  const { data, isFetching, errorMessage } = useAppSelector(getMyGroupPointChallenges);
  useFocusEvent('Loyalty - My Group Point Challenge section - Viewed', { screenContext });

  if (!isFetching && data.length === 0) return null;
  const renderContent = () => {
    if (errorMessage) return <LMDefaultErrorCard onPress={() => dispatch(getLoyaltyGPC())} />;
    if (isFetching) return <Placeholder />;
    return data.map(challenge => (
      <LoyaltyMyGPCCard key={challenge.uuid} challenge={challenge} screenContext={screenContext} />
    ));
  };
  return (
    <View style={s.mv3}>
      <LoyaltySectionHeader title={t('loyaltyV2.gpc.myChallenges')} />
      {renderContent()}
    </View>
  );
};
