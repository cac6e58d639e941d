import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMWebView } from '#/features/shopping/inAppBrowser/LMWebView';

interface Props {
  renderedPPAHtml?: string | null;
  /** Stands in where there is no HTML, and ends in its anchor already. */
  renderedUrl?: string | null;
  /** The id of the place in the document to show. */
  anchor?: string | null;
}

const scrollTo = (anchor: string) =>
  `document.getElementById(${JSON.stringify(anchor)})?.scrollIntoView(); true;`;

export const LumoraCardPPAContainer = ({ renderedPPAHtml, renderedUrl, anchor }: Props) => (
  <View style={[s.flx_i, s.bg_white]}>
    <LMWebView
      hideBack
      htmlToRender={renderedPPAHtml ?? undefined}
      injectJavaScript={renderedPPAHtml && anchor ? scrollTo(anchor) : undefined}
      options={[{ name: t('lumoraCard.agreement.title'), url: renderedPPAHtml ? '' : renderedUrl }]}
      showClose
    />
  </View>
);
