import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { s } from '#/core/styles/tachyons';

const openHowItWorks = () =>
  NavigationService.navigate('lumoraCardHowItWorks', { logParams: { context: 'in-store' } });

/** What British law wants said about whose card it is. */
export const HowItWorksNote = ({ textId, testID }: { textId: string; testID: string }) => (
  <SmallPrint
    html={t(textId, { hiwLink: 0 })}
    onLinkPress={openHowItWorks}
    style={s.mt3}
    testID={testID}
  />
);
