import { View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { sizes } from '#/core/styles/tachyons';

/** Takes back the card's own margins: the page has them already. */
const flush: ViewStyle = { marginHorizontal: -sizes.ma3 };

export const AmountNotLoaded = ({ onPress }: { onPress: () => void }) => (
  <View style={flush}>
    <LMDefaultErrorCard errorMessage={t('defaultError.defaultErrorMessage')} onPress={onPress} />
  </View>
);
