import { useLayoutEffect } from 'react';
import { FlatList, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { DroppedIcecreamGraphic } from '#/core/icons/DroppedIcecreamGraphic';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getPatchProjects } from '../actions';
import { ProjectCard } from '../components/ProjectCard';
import { PROJECT_CARD_GAP } from '../components/sizes';
import { TopRow } from '../components/TopRow';
import { openProject } from '../openScreens';
import { getCarbonOffsetEnabled, getCarbonOffsetPatchProjects } from '../selectors';

const grid: ViewStyle = { padding: PROJECT_CARD_GAP, rowGap: PROJECT_CARD_GAP };
const drawing: ViewStyle = { width: 220 };

const NoProjects = () => (
  <SafeAreaView style={[s.flx_i, s.bg_white]}>
    <View style={[s.flx_i, s.aic, s.jcc, s.ph3]}>
      <LMTitleText I18nId="carbonOffset.projectDirectory.mainError" style={s.tc} />
      <LMText
        I18nId="carbonOffset.projectDirectory.errorSubtitle"
        style={[s.f5, s.gray50, s.tc, s.mt2, s.mb4]}
      />
      <DroppedIcecreamGraphic style={drawing} />
    </View>
    <LMButton
      semiRounded
      I18nId="carbonOffset.projectDirectory.errorCta"
      onPress={useGoBack()}
      style={s.ma3}
      type="primary-dark"
    />
  </SafeAreaView>
);

export const CarbonOffsetProjectDirectory = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getCarbonOffsetEnabled);
  const { projects, isFetching, errorMessage } = useAppSelector(getCarbonOffsetPatchProjects);

  // Before the first drawing shows, which would tell of a failure.
  useLayoutEffect(() => {
    dispatch(getPatchProjects(isEnabled));
  }, [dispatch, isEnabled]);

  if (errorMessage || (projects.length === 0 && !isFetching)) return <NoProjects />;
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <TopRow titleId="carbonOffset.projectDirectory.header" />
      {projects.length === 0 ? (
        <ContainerLoader />
      ) : (
        <FlatList
          columnWrapperStyle={s.jcsb}
          contentContainerStyle={grid}
          data={projects}
          keyExtractor={project => project.projectId}
          ListHeaderComponent={<LMTitleText I18nId="carbonOffset.projectDirectory.title" />}
          numColumns={2}
          renderItem={({ item }) => <ProjectCard item={item} onPress={() => openProject(item)} />}
          style={s.flx_i}
        />
      )}
    </SafeAreaView>
  );
};
