import { FlatList, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useFocusEvent } from '#/core/analytics/useFocusEvent';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getLoyaltyGPC } from '../../actions';
import { LoyaltySectionHeader } from '../../offers/LoyaltySectionHeader';
import { getIsEnrolled, getJoinGroupPointChallenges } from '../../selectors';
import { JOIN_TRIGGER } from './joinTrigger';
import { LoyaltyGPCCardLoading } from './LoyaltyGPCCardLoading';
import { LoyaltyJoinGPCCard } from './LoyaltyJoinGPCCard';

interface Props {
  screenContext: string;
}

const PLACEHOLDERS = [0, 1, 2];
/** Room for the cards' shadows. */
const row = { columnGap: sizes.pa3, paddingHorizontal: sizes.ph3, paddingVertical: sizes.pv3 };

export const LoyaltyJoinGPCSection = ({ screenContext }: Props) => {
  const dispatch = useAppDispatch();
  const isEnrolled = useAppSelector(getIsEnrolled);
  const { data, isFetching, errorMessage } = useAppSelector(getJoinGroupPointChallenges);
  useFocusEvent('Loyalty - Join Group Point Challenge section - Viewed', {
    isEnrolled,
    screenContext,
  });

  const showAll = () => {
    amplitudeClient.logEventWithProps(
      'Loyalty - Join Group Point Challenge Show All button - Pressed',
      { isEnrolled, screenContext },
    );
    if (isEnrolled) {
      NavigationService.navigate('loyaltyJoinGPCScreen', { screenContext });
    } else {
      NavigationService.navigate('loyaltyOptInBottomSheet', {
        logParams: { currentScreen: screenContext, triggerContext: JOIN_TRIGGER },
      });
    }
  };

  if (!isFetching && data.length === 0) return null;
  const renderContent = () => {
    if (errorMessage) return <LMDefaultErrorCard onPress={() => dispatch(getLoyaltyGPC())} />;
    if (isFetching) {
      return (
        <View style={[s.flx_row, s.of_hidden, row]}>
          {PLACEHOLDERS.map(index => (
            <LoyaltyGPCCardLoading key={index} />
          ))}
        </View>
      );
    }
    return (
      <FlatList
        key="joinGPCSection"
        horizontal
        contentContainerStyle={row}
        data={data}
        initialNumToRender={2}
        keyExtractor={({ uuid }) => uuid}
        renderItem={({ item }) => (
          <LoyaltyJoinGPCCard challenge={item} screenContext={screenContext} />
        )}
        showsHorizontalScrollIndicator={false}
        windowSize={2}
      />
    );
  };
  return (
    <View style={s.mv3}>
      <LoyaltySectionHeader
        title={t('loyaltyV2.gpc.join.title')}
        subTitle={t('loyaltyV2.gpc.join.subtitle')}
        onPress={showAll}
      />
      {renderContent()}
    </View>
  );
};
