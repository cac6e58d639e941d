import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';

export interface PatchProjectInfoProps {
  projectId?: string;
  projectName?: string;
  projectLocation?: string;
  projectPhotoUrl?: string;
}

/** A link's params lose such addresses, but "//host/x" is left, and would be fetched. */
const isWholeAddress = (url = '') => /^https?:\/\//.test(url);

export const PatchProjectInfo = ({
  projectId,
  projectName,
  projectLocation,
  projectPhotoUrl,
}: PatchProjectInfoProps) => (
  <View style={[s.flx_row, s.aic, s.ba, s.b__gray80, s.br4, s.pa2]} testID={projectId}>
    <CachedImage
      accessible={false}
      resizeMode="cover"
      source={isWholeAddress(projectPhotoUrl) ? { uri: projectPhotoUrl } : undefined}
      style={[s.w3, s.h3, s.br3, s.bg_gray96]}
    />
    <View style={[s.flx_i, s.mh3]}>
      <LMText style={[s.f5, s.b]}>{projectName}</LMText>
      <LMText style={[s.f7, s.gray50]}>{projectLocation}</LMText>
    </View>
  </View>
);
