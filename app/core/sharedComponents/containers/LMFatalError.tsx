import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMHeader } from '../text/LMHeader';
import { LMText } from '../text/LMText';

export const LMFatalError = () => (
  <View style={[s.flx_i, s.jcc, s.bg_white, s.pa3]}>
    <LMHeader style={s.mb3}>{t('sharedComponents.fatalError.sorry')}</LMHeader>
    <LMText I18nId="sharedComponents.fatalError.encountered" style={s.mb2} />
    <LMText I18nId="sharedComponents.fatalError.support" style={s.mb2} />
    <LMText I18nId="sharedComponents.fatalError.restartWithTabs" />
  </View>
);
