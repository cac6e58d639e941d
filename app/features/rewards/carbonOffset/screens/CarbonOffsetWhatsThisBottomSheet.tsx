import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { InfoSheet } from '../components/InfoSheet';

export const CarbonOffsetWhatsThisBottomSheet = ({
  navigation,
}: Pick<ScreenProps, 'navigation'>) => (
  <InfoSheet
    closeTextId="carbonOffset.whatsThis.gotItButtonText"
    learnMoreTextId="carbonOffset.whatsThis.learnMoreButtonText"
    navigation={navigation}
    title={t('carbonOffset.whatsThis.title')}
  >
    <LMText I18nId="carbonOffset.whatsThis.header" style={[s.f5, s.b]} />
    <LMText I18nId="carbonOffset.whatsThis.subHeader" style={[s.f5, s.gray50, s.mv2]} />
  </InfoSheet>
);
