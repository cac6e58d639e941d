import { useState } from 'react';
import { Dimensions, Pressable, ScrollView, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LMWebView } from '#/features/shopping/inAppBrowser/LMWebView';
import { get3DSChallengeState } from '../selectors';
import { useChallenge } from '../threeDS/useChallenge';
import type { ThreeDSCompletion } from '../types';

const { width, height } = Dimensions.get('window');
// It shrinks for Android's keyboard. If it didn't fit, the scroll view would take the drags that the page needs.
const panel: ViewStyle = { width: width - 32, height: height * 0.65, flexShrink: 1 };
const dimmed: ViewStyle = { backgroundColor: 'rgba(0, 0, 0, 0.7)' };

const Verifying = () => (
  <View accessibilityRole="alert" style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
    <LMActivityIndicator />
    <LMText I18nId="cards.threeDS.verifyingTitle" style={[s.f4, s.b, s.tc, s.mt4, s.mb2]} />
    <LMText I18nId="cards.threeDS.verifyingText1" style={[s.f5, s.tc]} />
    <LMText I18nId="cards.threeDS.verifyingText2" style={[s.f5, s.tc]} />
  </View>
);

/** The page of the card's bank, over the screen that asked for the check. */
export const AddCard3DSWebViewContainer = ({
  navigation,
  traceId,
  originalAction,
  callback,
  workflow,
}: ThreeDSCompletion & Pick<ScreenProps, 'navigation'>) => {
  const challenge = useAppSelector(get3DSChallengeState);
  const { isVerifying, cancel, inspectLoad } = useChallenge(navigation, {
    traceId,
    originalAction,
    callback,
    workflow,
  });
  useCloseKeys(cancel, Boolean(challenge));

  // A finger that strays over the edge while it zooms the page is no tap on the backdrop.
  const [isPinching, setIsPinching] = useState(false);
  const [pinch] = useState(() =>
    Gesture.Pinch()
      .runOnJS(true)
      .cancelsTouchesInView(false)
      // On Android a gesture that is active takes the touches from the page, which would then not zoom.
      .manualActivation(isAndroid)
      .onBegin(() => setIsPinching(true))
      .onFinalize(() => setIsPinching(false)),
  );

  if (!challenge) return null;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={dimmed}
      contentContainerStyle={[s.flx_i, s.aic, s.jcc]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('cards.threeDS.cancel')}
        disabled={isVerifying || isPinching}
        onPress={cancel}
        style={s.absolute_fill}
        testID="threeDSBackdrop"
      />
      <GestureDetector gesture={pinch}>
        <View collapsable={false} style={[panel, s.bg_white, s.br3, s.of_hidden]}>
          {isVerifying ? (
            <Verifying />
          ) : (
            <LMWebView
              key={challenge.threeDSId}
              options={[{ name: '', url: challenge.challengeUri }]}
              hideBack
              hideHeader
              // The bank's page is reached by a form, and can't be asked for by its address.
              restartsAtSource
              onShouldStartLoadWithRequest={inspectLoad}
            />
          )}
        </View>
      </GestureDetector>
    </ScrollView>
  );
};
