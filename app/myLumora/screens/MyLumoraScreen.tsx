import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { GET_CREDIT_LIMIT_REQUEST, getCreditLimit } from '../../creditLimit/actions';
import { HelpSupportButton } from '../../helpCentre/components/HelpSupportButton';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch } from '../../state/hooks';
import { useIsLoading } from '../../state/loading/useIsLoading';
import { s } from '../../styles/tachyons';
import { Summary } from '../components/Summary';

/**
 * The cards of orders, membership, referral, carbon offset, promotions and the loyalty quest come with their
 * features: they scroll over the summary, which then stays where it is.
 */
export const MyLumoraScreen = () => {
  const dispatch = useAppDispatch();
  const isLoading = useIsLoading(GET_CREDIT_LIMIT_REQUEST);
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!isLoading && !hasLoaded) setHasLoaded(true);

  useEffect(() => {
    dispatch(getCreditLimit());
  }, [dispatch]);

  if (!hasLoaded) {
    return (
      <View style={[s.flx_i, s.bg_white]}>
        <LMLoadingContainer isLoading />
      </View>
    );
  }
  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_gray96]}>
      <ScrollView contentContainerStyle={s.pb6}>
        <Summary />
      </ScrollView>
      <HelpSupportButton />
    </SafeAreaView>
  );
};
