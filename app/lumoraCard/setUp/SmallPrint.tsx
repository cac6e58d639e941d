import { useCallback } from 'react';

import { t } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

interface Props {
  html: string;
  onLink: (target: string) => void;
  testID: string;
}

const LINE = { lineHeight: 16.3 };

export const SmallPrint = ({ html, onLink, testID }: Props) => {
  const onLinkPress = useCallback(
    (_event: unknown, href: string, attributes?: Record<string, string>) =>
      onLink(attributes?.href ?? href),
    [onLink],
  );
  return (
    <LMHtmlText
      color={palette.gray40}
      containerStyle={s.mt3}
      fontSize={10.3}
      html={html}
      lineHeight={LINE}
      onLinkPress={onLinkPress}
      testID={testID}
    />
  );
};

const openHowItWorks = () =>
  NavigationService.navigate('lumoraCardHowItWorks', { logParams: { context: 'in-store' } });

/** What British law wants said about whose card it is. */
export const HowItWorksNote = ({ textId, testID }: { textId: string; testID: string }) => (
  <SmallPrint html={t(textId, { hiwLink: 0 })} onLink={openHowItWorks} testID={testID} />
);
