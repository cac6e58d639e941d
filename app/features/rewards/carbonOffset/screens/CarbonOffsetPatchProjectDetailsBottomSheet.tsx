import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import { PROJECT_DETAIL_IMAGE_HEIGHT } from '../components/sizes';
import { TypeBadge } from '../components/TypeBadge';
import type { CarbonOffsetProject } from '../types';

interface Props extends Pick<ScreenProps, 'navigation'> {
  project: CarbonOffsetProject;
}

export const CarbonOffsetPatchProjectDetailsBottomSheet = ({ navigation, project }: Props) => {
  const insets = useSafeAreaInsets();
  const [photoUrl = ''] = project.photoUrls;

  const contribute = () =>
    NavigationService.navigate('carbonOffsetPatchCheckoutScreen', {
      projectId: project.projectId,
      projectName: project.name,
      projectLocation: project.country,
      projectPhotoUrl: photoUrl,
    });

  return (
    <LMBottomSheet fullScreen hidePill showCloseButton navigation={navigation}>
      <ScrollView style={s.flx_i}>
        <View>
          <CachedImage
            accessible={false}
            resizeMode="cover"
            source={photoUrl ? { uri: photoUrl } : undefined}
            style={[s.w_100, s.br4, { height: PROJECT_DETAIL_IMAGE_HEIGHT }]}
          />
          <TypeBadge type={project.type} />
        </View>
        <LMText accessibilityRole="header" style={[s.f3, s.b, s.mt3]}>
          {project.name}
        </LMText>
        <LMText style={[s.f5, s.mt1]}>{project.tagline}</LMText>
        <LMText style={[s.f6, s.gray50, s.mt1]}>{project.country}</LMText>
        <LMText
          accessibilityRole="header"
          I18nId="carbonOffset.projectDetails.subtitle"
          style={[s.f5, s.b, s.mt4, s.mb1]}
        />
        <LMText style={s.f6}>{project.description}</LMText>
      </ScrollView>
      <LMButton
        semiRounded
        I18nId="carbonOffset.projectDetails.mainCta"
        onPress={contribute}
        style={[s.mt3, { marginBottom: insets.bottom }]}
      />
    </LMBottomSheet>
  );
};
