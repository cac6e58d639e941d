import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const NoStoresFound = ({ onReset }: { onReset: () => void }) => (
  <View style={[s.flx_row, s.aic, s.jcsb, s.pl3, s.pr2, s.mt4]}>
    <LMText
      I18nId="stores.grid.noResults"
      style={[s.flx_i, s.b, s.f3, s.lh_f3, s.mr2]}
      testID="store-grid-no-results"
    />
    <TouchableOpacity accessibilityRole="button" onPress={onReset}>
      <LMChip
        text={t('stores.grid.filterResetButton')}
        style={s.bg_black}
        textStyle={[s.b, s.white]}
      />
    </TouchableOpacity>
  </View>
);
