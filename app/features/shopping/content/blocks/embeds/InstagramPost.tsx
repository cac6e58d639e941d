/*
 * Embeds an Instagram post in a page of its own and opens the post in the in-app browser when
 * tapped. The embedded page takes no touches, so each tap reaches the surrounding button. An
 * injected script reports the page's height, and the block stays invisible until the first usable
 * report, then takes that height.
 */
import { use, useMemo, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { getSanitisedUrl } from '#/core/helpers/url';
import { t } from '#/core/i18n/I18n';
import { applicationNameForUserAgent } from '#/core/requests/headers';
import { s } from '#/core/styles/tachyons';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import { answerPages } from '#/features/shopping/inAppBrowser/page/pageRequests';
import { EmbeddedPage } from '#/platform/pages/embeddedPage';
import { PAGE_BRIDGE } from '#/platform/pages/pageBridge';
import { ContentHost } from '../../ContentHost';
import { named, STYLED_LEAF, textInput } from '../../editor/inputs';
import { isEditorPreview } from '../../editor/preview';
import type { ContentBlockConfig } from '../../types';
import { useOpenBuilderInAppBrowser } from '../../useOpenBuilderInAppBrowser';
import { getInstagramBlockQuote, INSTAGRAM_ORIGIN } from './getInstagramBlockQuote';

interface Props {
  url?: string;
  context?: string;
  initialHeight?: number;
}

/**
 * Upper limit, in layout units, for a height that the embedded page reports: 480 is kept, 5200
 * becomes 4000.
 */
const TALLEST = 4000;

/**
 * Injected on iOS only. It waits for DOMContentLoaded because it runs before the content, when
 * there may be no head to append to.
 */
const ADD_VIEWPORT = `document.addEventListener('DOMContentLoaded', function () {
  var meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1, maximum-scale=1, minimum-scale=1';
  meta.setAttribute('charset', 'UTF-8');
  document.head.appendChild(meta);
});`;

/**
 * Reports each second and stops after five, so a post that grows while its pictures load is
 * measured again. The bridge is looked up on each turn, since it may not be there at the first.
 */
const REPORT_HEIGHT = `window.addEventListener('load', function () {
  var reports = setInterval(function () {
    var bridge = window.${PAGE_BRIDGE};
    if (!bridge || !bridge.postMessage) return;
    bridge.postMessage(JSON.stringify({ type: 'scrollHeight', payload: document.body.scrollHeight }));
  }, 1000);
  setTimeout(function () { clearInterval(reports); }, 5000);
});`;

export const InstagramPost = ({
  url = '',
  context = 'Instagram Post on App Native Landing Page',
  initialHeight = 650,
}: Props) => {
  const pageTitle = use(ContentHost).title ?? 'N/A';
  // Undefined means that no height has been reported yet, which is also what keeps the post
  // hidden.
  const [height, setHeight] = useState<number>();
  const { onPress } = useOpenBuilderInAppBrowser({
    url,
    context,
    pageTitle,
    eventName: 'Builder - Editorial - Instagram Post Clicked',
    eventProps: { pageTitle, instagramURL: url, slug: pageTitle },
  });
  // Each height report renders the block again; the memo hands over the same source, so the page
  // isn't given new content for it.
  const source = useMemo(
    () => ({
      html: getInstagramBlockQuote({ url: getSanitisedUrl(url) }),
      baseUrl: INSTAGRAM_ORIGIN,
    }),
    [url],
  );

  const answer = answerPages({
    // The height arrives from the page as untyped data, hence the conversion before the limit is
    // applied.
    scrollHeight: found => setHeight(Math.min(Number(found), TALLEST)),
  });

  if (!isValidURL(url.trim())) return null;
  // Until a report comes, the post holds its place at the initial height but can't be seen. The
  // editor preview shows it at once, without waiting for a report.
  const isHidden = height === undefined && !isEditorPreview();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={t('contentPage.openPost')}
      activeOpacity={0.7}
      onPress={onPress}
      testID="instagramPostTouchableOpacity"
    >
      <View pointerEvents="none" style={isHidden && s.o_0} testID="post">
        <EmbeddedPage
          source={source}
          title={t('contentPage.openPost')}
          applicationNameForUserAgent={applicationNameForUserAgent}
          injectedJavaScriptBeforeContentLoaded={(isIOS ? ADD_VIEWPORT : '') + REPORT_HEIGHT}
          onMessage={data => answer({ data })}
          style={[s.ma1, { height: height ?? initialHeight }]}
        />
      </View>
    </TouchableOpacity>
  );
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Instagram Post'),
  ...STYLED_LEAF,
  hideFromInsertMenu: false,
  inputs: [
    textInput('url', {
      friendlyName: 'Instagram Post URL',
      required: true,
      defaultValue: `${INSTAGRAM_ORIGIN}/p/sample/`,
    }),
  ],
});
