import { t } from '#/core/i18n/I18n';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getPatchProjects } from '../actions';
import { openDirectory } from '../openScreens';
import { getCarbonOffsetEnabled, getCarbonOffsetPatchProjects } from '../selectors';
import { CarbonOffsetProjectsCarousel } from './CarbonOffsetProjectsCarousel';

export const ProjectsSection = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getCarbonOffsetEnabled);
  const { projects, isFetching, errorMessage } = useAppSelector(getCarbonOffsetPatchProjects);
  return (
    <>
      <CategoryHeader
        categoryName={t('carbonOffset.projectsTitle')}
        fontSize={sizes.f4}
        onPress={openDirectory}
        style={[s.mh3, s.mt4]}
      />
      {errorMessage ? (
        <LMDefaultErrorCard onPress={() => dispatch(getPatchProjects(isEnabled))} />
      ) : (
        <CarbonOffsetProjectsCarousel projects={isFetching ? [] : projects} />
      )}
    </>
  );
};
