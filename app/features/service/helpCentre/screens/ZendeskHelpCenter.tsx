import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { SegmentedControl, Tab } from '#/core/sharedComponents/pickers/SegmentedControl';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { onViewDidAppear } from '#/platform/device/viewEvents';
import { FaqTab } from '../components/FaqTab';
import { MessagesTab } from '../components/MessagesTab';
import { useZendeskArticles, useZendeskSections } from '../content/articleHooks';
import { useZendeskRequests } from '../content/useZendeskRequests';

const frame = { minHeight: 48, padding: 2, borderRadius: 12, backgroundColor: palette.gray94 };

const FAQ = 0;
const MESSAGES = 1;

interface Props extends Pick<ScreenProps, 'navigation'> {
  initSectionId?: string;
  /** 1 asks for the messages; a link gives it as text. */
  initIndex?: number | string;
}

export const ZendeskHelpCenter = ({ navigation, initSectionId, initIndex }: Props) => {
  const isSignedIn = useAppSelector(getIsAuthenticated);
  const [sectionId, setSectionId] = useState(initSectionId);
  const [tab, setTab] = useState(FAQ);
  const { sections, retry: retrySections } = useZendeskSections();
  const { articles, retry: retryArticles } = useZendeskArticles(sectionId);
  const requests = useZendeskRequests();
  const { tickets, refresh } = requests;

  // Asked for a section while it is open.
  const [askedSectionId, setAskedSectionId] = useState(initSectionId);
  if (askedSectionId !== initSectionId) {
    setAskedSectionId(initSectionId);
    if (initSectionId) {
      setSectionId(initSectionId);
      setTab(FAQ);
    }
  }

  const isAskedForMessages = isSignedIn && Number(initIndex) === MESSAGES;
  if (isAskedForMessages && tab !== MESSAGES) setTab(MESSAGES);
  useEffect(() => {
    if (isAskedForMessages) navigation.setParams({ initIndex: undefined });
  }, [isAskedForMessages, navigation]);

  const showsMessages = isSignedIn && tab === MESSAGES;
  const loadIfEmpty = useEffectEvent(() => tickets.length === 0 && refresh());
  useEffect(() => {
    if (showsMessages) loadIfEmpty();
  }, [showsMessages]);
  useEffect(() => onViewDidAppear(refresh), [refresh]);

  const retryFaqs = () => {
    retrySections?.();
    retryArticles?.();
  };
  const openMessages = () => {
    setTab(MESSAGES);
    amplitudeClient.logEvent('Clicked Messages Tab');
  };

  return (
    <View style={[s.flx_i, s.bg_white, s.pt2]}>
      {isSignedIn ? (
        <View style={[s.ph3, showsMessages ? s.pb2 : s.pb3]}>
          <SegmentedControl style={frame}>
            <Tab I18nId="helpSupport.faqs" onPress={() => setTab(FAQ)} selected={!showsMessages} />
            <Tab I18nId="helpSupport.messages" onPress={openMessages} selected={showsMessages} />
          </SegmentedControl>
        </View>
      ) : null}
      {showsMessages ? (
        <MessagesTab {...requests} />
      ) : (
        // A search would hide the section that is asked for.
        <FaqTab
          key={askedSectionId}
          articles={articles}
          onRetry={retrySections || retryArticles ? retryFaqs : undefined}
          onSelectSection={setSectionId}
          sectionId={sectionId}
          sections={sections}
        />
      )}
    </View>
  );
};
