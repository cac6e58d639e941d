import { Image, View } from 'react-native';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import qffLogo from '#/core/images/qffLogo.png';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { s } from '#/core/styles/tachyons';
import { FlyerTerms } from './FlyerTerms';

const logoSize = { width: 165, height: 48 };

/** How a linked member earns points. */
export const FlightEligibilityCriteria = () => (
  <LMLoadingContainer scroll style={pageMargins}>
    <Image aria-hidden source={qffLogo} resizeMode="contain" style={[logoSize, s.mb3]} />
    <LMHeader subheader={t('consumer.flight.eligibilityCriteria.subheading')}>
      {t('consumer.flight.title')}
    </LMHeader>
    <FlyerTerms
      text={t('consumer.flight.eligibilityCriteria.terms.text')}
      cta={t('consumer.flight.eligibilityCriteria.terms.cta')}
      link={t('consumer.flight.eligibilityCriteria.terms.link', {
        site: settings.siteHosts.lumora,
      })}
    />
    <LMButton
      semiRounded
      I18nId="consumer.flight.eligibilityCriteria.ctaLeave"
      onPress={() => NavigationService.navigate('stores')}
      style={s.mt4}
    />
    <View style={[s.aic, s.mv4]}>
      <LMBlueLink
        I18nId="consumer.flight.eligibilityCriteria.ctaContinue"
        onPress={() => NavigationService.navigate('updateFrequentFlyer')}
      />
    </View>
  </LMLoadingContainer>
);
