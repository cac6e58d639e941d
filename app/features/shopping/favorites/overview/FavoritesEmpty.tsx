import { ScrollView } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { remScale } from '#/core/helpers/remScale';
import { isShortPhone } from '#/core/helpers/screen';
import { FavoritesEmptyIllustration } from '#/core/icons/FavoritesEmptyIllustration';
import { resetToTabRoot } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

const rem = remScale();
const button = { marginTop: 1.5 * rem, marginBottom: 2 * rem, height: 4 * rem };

export const FavoritesEmpty = ({ products = false }: { products?: boolean }) => {
  const shopNow = () => {
    amplitudeClient.logEventWithProps('Clicked Shop Now Empty State', {
      context: products ? 'favorites-product' : 'favorites-shop',
    });
    NavigationService.dispatch(resetToTabRoot());
  };
  return (
    <ScrollView contentContainerStyle={[s.jcc, s.ph3, s.pt3, { flexGrow: 1 }]}>
      <FavoritesEmptyIllustration style={[s.asc, { width: isShortPhone ? '32%' : '55%' }]} />
      <LMText
        semibold
        accessibilityRole="header"
        I18nId="favorites.empty.title"
        style={[s.f4, s.tc, s.mt3]}
      />
      <LMText
        I18nId={products ? 'favorites.empty.subTitleProducts' : 'favorites.empty.subTitleStores'}
        style={[s.tc, s.gray40, s.mt2, s.ph3]}
      />
      <LMButton semiRounded I18nId="favorites.empty.buttonTitle" onPress={shopNow} style={button} />
    </ScrollView>
  );
};
