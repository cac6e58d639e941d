import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import { LMBackButton } from '../../sharedComponents/buttons/LMBackButton';
import { LMCategoryFilterButton } from '../../sharedComponents/buttons/LMCategoryFilterButton';
import { LMCategoryMapButton } from '../../sharedComponents/buttons/LMCategoryMapButton';
import { LMText } from '../../sharedComponents/text/LMText';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

interface Props {
  title: string;
  onBack: () => void;
  onMap: () => void;
  onFilters: () => void;
}

export const SearchGridHeader = ({ title, onBack, onMap, onFilters }: Props) => (
  <View>
    <View style={[s.flx_row, s.aic, s.pr3]}>
      <LMBackButton text={t('search.search')} color={palette.black} onPress={onBack} />
      <LMCategoryMapButton onPress={onMap} style={{ marginLeft: 'auto' }} />
      <LMCategoryFilterButton onPress={onFilters} style={s.ml3} />
    </View>
    <LMText accessibilityRole="header" style={[s.f2, s.b, s.mh3, s.mb3]}>
      {title}
    </LMText>
  </View>
);
