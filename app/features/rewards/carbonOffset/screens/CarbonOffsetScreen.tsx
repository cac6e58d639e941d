import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isIOS } from '#/core/helpers/platform';
import { CarbonOffsetIcon } from '#/core/icons/CarbonOffsetIcon';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { dismissSystemBrowser } from '#/platform/pages/systemBrowser';
import { onLink } from '#/platform/system/linking';
import {
  checkShowCarbonOffsetInfoBottomSheet,
  getCarbonOffsetStatus,
  getPatchProjects,
  sendPatchOrderDetails,
} from '../actions';
import { Co2Drawing } from '../components/Co2Drawing';
import { InsightRow } from '../components/InsightRow';
import { PillButton } from '../components/PillButton';
import { ProjectsSection } from '../components/ProjectsSection';
import { TopRow } from '../components/TopRow';
import { openDirectory, openInformation } from '../openScreens';
import { getCarbonOffsetEnabled, getShowCarbonOffsetInfoBottomSheet } from '../selectors';
import { useCarbonOffsetPendingOrderPost } from '../useCarbonOffsetPendingOrderPost';
import { useHasComeBack } from '../useHasComeBack';

interface Props extends Pick<ScreenProps, 'route'> {
  /** "checkout" in the link that brings the consumer back from the partner. */
  previousScreen?: string;
}

const openWhatsThis = () => NavigationService.navigate('carbonOffsetWhatsThisBottomSheet');

export const CarbonOffsetScreen = ({ previousScreen, route }: Props) => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getCarbonOffsetEnabled);
  const showsEntrySheet = useAppSelector(getShowCarbonOffsetInfoBottomSheet);

  useCarbonOffsetPendingOrderPost(useHasComeBack());

  useEffect(() => {
    if (previousScreen === 'checkout') dispatch(sendPatchOrderDetails(true));
    else dispatch(getCarbonOffsetStatus(isEnabled));
    dispatch(getPatchProjects(isEnabled));
    // The same link opened again changes only the route.
  }, [dispatch, isEnabled, previousScreen, route]);

  useEffect(() => (isIOS ? onLink(dismissSystemBrowser) : undefined), []);

  useEffect(() => {
    dispatch(checkShowCarbonOffsetInfoBottomSheet());
  }, [dispatch]);

  useEffect(() => {
    if (showsEntrySheet) NavigationService.navigate('carbonOffsetEntryBottomSheet');
  }, [showsEntrySheet]);

  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <TopRow titleId="carbonOffset.title">
        <PillButton I18nId="carbonOffset.infoButton" onPress={openInformation} />
      </TopRow>
      <ScrollView style={s.flx_i}>
        <LMTitleText I18nId="carbonOffset.header" style={[s.mh3, s.mt2]} />
        <LMText I18nId="carbonOffset.subHeader" style={[s.f6, s.gray50, s.mh3, s.mv2]} />
        <InsightRow
          drawing={<Co2Drawing />}
          figure="carbonFootprint"
          labelId="carbonOffset.insights.emissions"
          button={<PillButton I18nId="carbonOffset.insights.whatsThis" onPress={openWhatsThis} />}
        />
        <InsightRow
          drawing={<CarbonOffsetIcon size={28} />}
          figure="totalContribution"
          labelId="carbonOffset.insights.contribution"
          button={
            <PillButton isPrimary I18nId="carbonOffset.insights.cta" onPress={openDirectory} />
          }
        />
        <ProjectsSection />
      </ScrollView>
      <View style={s.pa3}>
        <LMButton semiRounded I18nId="carbonOffset.mainCta" onPress={openDirectory} />
      </View>
    </SafeAreaView>
  );
};
