import { Image, StyleSheet, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import clusterImage from '#/core/images/posCard/inStoreMap/map-marker-cluster.png';
import defaultImage from '#/core/images/posCard/inStoreMap/map-marker-default.png';
import selectedImage from '#/core/images/posCard/inStoreMap/map-marker-selected.png';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  onLoad: () => void;
}

const MOST_COUNTED = 99;

const styles = StyleSheet.create({
  marker: { width: 32, height: 32 },
  selectedPin: { width: 44, height: 44 },
  label: { height: 1.25 * sizes.h2, maxWidth: 1.5 * sizes.w4, borderRadius: 8 },
  // iOS centres a marker on its place, whatever its anchor.
  lifted: { marginBottom: 54 },
  count: { marginBottom: 1 },
});

export const DefaultMarker = ({ onLoad }: Props) => (
  <Image fadeDuration={0} onLoad={onLoad} source={defaultImage} style={styles.marker} />
);

export const ClusterMarker = ({ onLoad, count }: Props & { count: number }) => (
  <View>
    <Image fadeDuration={0} onLoad={onLoad} source={clusterImage} style={styles.marker} />
    <View style={[s.absolute_fill, s.aic, s.jcc]}>
      <LMText allowFontScaling={false} style={[s.f8, s.b, s.white, styles.count]}>
        {count > MOST_COUNTED ? `${MOST_COUNTED}+` : count}
      </LMText>
    </View>
  </View>
);

export const SelectedMarker = ({ onLoad, storeName }: Props & { storeName: string }) => (
  <View style={[s.aic, isIOS && styles.lifted]}>
    <View style={[s.bg_white, s.ba, s.b__midGray, s.jcc, s.ph3, s.mb1, styles.label]}>
      <LMText numberOfLines={1} style={[s.f7, s.b]}>
        {storeName}
      </LMText>
    </View>
    <Image fadeDuration={0} onLoad={onLoad} source={selectedImage} style={styles.selectedPin} />
  </View>
);
