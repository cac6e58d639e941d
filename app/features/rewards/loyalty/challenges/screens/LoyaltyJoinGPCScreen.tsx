import { useEffect } from 'react';
import { Dimensions, FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getLoyaltyGPC } from '../../actions';
import { OFFER_IMAGE_CARD_WIDTH } from '../../offers/sizes';
import { getFirstGPCId, getGPCLoadingStates, getJoinGroupPointChallenges } from '../../selectors';
import { LoyaltyGPCCardLoading } from '../components/LoyaltyGPCCardLoading';
import { LoyaltyJoinGPCCard } from '../components/LoyaltyJoinGPCCard';

interface Props {
  screenContext?: string;
}

const row = {
  columnGap: sizes.pa3,
  paddingLeft: (Dimensions.get('window').width - 2 * OFFER_IMAGE_CARD_WIDTH - sizes.pa3) / 2,
};
const grid = { rowGap: sizes.pa3, paddingVertical: sizes.pv3 };

/** For who comes by a link: the sections that lead here have loaded the challenges. */
const useMissingChallenges = () => {
  const store = useAppStore();
  useEffect(() => {
    const state = store.getState();
    if (!getFirstGPCId(state) && !getGPCLoadingStates(state).isFetching) {
      store.dispatch(getLoyaltyGPC());
    }
  }, [store]);
};

const Challenges = ({ screenContext }: Props) => {
  useMissingChallenges();
  const dispatch = useAppDispatch();
  const { data, isFetching, errorMessage } = useAppSelector(getJoinGroupPointChallenges);
  if (errorMessage) return <LMDefaultErrorCard onPress={() => dispatch(getLoyaltyGPC())} />;
  if (isFetching) {
    return (
      <View style={[s.flx_row, s.mv3, row]}>
        <LoyaltyGPCCardLoading />
        <LoyaltyGPCCardLoading />
      </View>
    );
  }
  return (
    <FlatList
      key="joinGPCScreen"
      columnWrapperStyle={row}
      contentContainerStyle={grid}
      data={data}
      initialNumToRender={2}
      keyExtractor={({ uuid }) => uuid}
      numColumns={2}
      renderItem={({ item }) => (
        <LoyaltyJoinGPCCard challenge={item} screenContext={screenContext} />
      )}
      windowSize={2}
    />
  );
};

/** All challenges that the consumer can join. */
export const LoyaltyJoinGPCScreen = ({ screenContext }: Props) => (
  <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
    <LMBackButton color={palette.black} onPress={useGoBack()} style={s.asfs} />
    <LMText I18nId="loyaltyV2.gpc.join.title" style={[s.f2, s.b, s.mh3]} />
    <LMMarkupText style={[s.mh3, s.mt1]}>{t('loyaltyV2.gpc.join.subtitle')}</LMMarkupText>
    <Challenges screenContext={screenContext} />
  </SafeAreaView>
);
