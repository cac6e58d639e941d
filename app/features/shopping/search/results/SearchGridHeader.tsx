import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMCategoryFilterButton } from '#/core/sharedComponents/buttons/LMCategoryFilterButton';
import { LMCategoryMapButton } from '#/core/sharedComponents/buttons/LMCategoryMapButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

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
