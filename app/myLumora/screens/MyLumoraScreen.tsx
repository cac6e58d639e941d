import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CarbonOffsetCard } from '../../carbonOffset/components/CarbonOffsetCard';
import { getCarbonOffsetEnabled } from '../../carbonOffset/selectors';
import { getCountryCode } from '../../consumer/selectors';
import { GET_CREDIT_LIMIT_REQUEST, getCreditLimit } from '../../creditLimit/actions';
import { getIsGuest } from '../../device/selectors';
import { HelpSupportButton } from '../../helpCentre/components/HelpSupportButton';
import { getSweepstakesIdStatus } from '../../loyalty/sweepstakes/actions';
import { getQuestSweepstakesId } from '../../loyalty/sweepstakes/ids';
import { OrdersCard } from '../../orders/list/card/OrdersCard';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { useIsLoading } from '../../state/loading/useIsLoading';
import { s, sizes } from '../../styles/tachyons';
import { MyLumoraGuest } from '../components/MyLumoraGuest';
import { Summary } from '../components/Summary';

/** They scroll over the summary, which a scroll view lifts to 10 when it pins it. */
const cards = { zIndex: 11, gap: sizes.ma3 };

const Account = () => {
  const dispatch = useAppDispatch();
  const isLoading = useIsLoading(GET_CREDIT_LIMIT_REQUEST);
  const hasCarbonOffset = useAppSelector(getCarbonOffsetEnabled);
  const questId = getQuestSweepstakesId(useAppSelector(getCountryCode));
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!isLoading && !hasLoaded) setHasLoaded(true);

  useEffect(() => {
    dispatch(getCreditLimit());
  }, [dispatch]);

  useEffect(() => {
    dispatch(getSweepstakesIdStatus(questId, false));
  }, [dispatch, questId]);

  if (!hasLoaded) {
    return (
      <View style={[s.flx_i, s.bg_white]}>
        <LMLoadingContainer isLoading />
      </View>
    );
  }
  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_gray96]}>
      <ScrollView stickyHeaderIndices={[0]} contentContainerStyle={s.pb6}>
        <View>
          <Summary />
        </View>
        <View style={[s.bg_gray96, cards]}>
          <OrdersCard />
          {hasCarbonOffset ? <CarbonOffsetCard /> : null}
        </View>
      </ScrollView>
      <HelpSupportButton />
    </SafeAreaView>
  );
};

/** A remembered e-mail leads here after a sign-out too, where nothing would ever load. */
export const MyLumoraScreen = () => (useAppSelector(getIsGuest) ? <MyLumoraGuest /> : <Account />);
