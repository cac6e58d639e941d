/*
 * Shows the containers that frame a screen: loading, form and modal bodies, a dark modal inside
 * navigation, and the error cards. The bodies stand in boxes of fixed height, as they have no
 * screen around them here. The last section makes a child fail on purpose, so that the error
 * boundary draws its fallback.
 */
import { View } from 'react-native';

import { LMContainer } from '#/core/sharedComponents/containers/LMContainer';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMModalContainer } from '#/core/sharedComponents/containers/LMModalContainer';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { LMStaticModalWrapper } from '#/core/sharedComponents/containers/LMStaticModalWrapper';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { fullWidth, Show } from '../Show';
import { inNavigation } from './inNavigation';

const framed = [s.ba, s.b__gray80];

/**
 * Wrapped once, outside the component. Doing this during render would create a new component type
 * each time, and React would unmount and rebuild the whole navigation tree. The 300 is the height
 * of the box around the navigator.
 */
const StaticModal = inNavigation(
  () => (
    <LMStaticModalWrapper>
      <LMText style={[s.white, s.tc, s.mh5]}>Hold your licence in the frame</LMText>
    </LMStaticModalWrapper>
  ),
  300,
);

const Failing = () => {
  // Thrown while rendering because error boundaries do not catch errors from event handlers.
  // Without the boundary around it, the error would travel up and take the rest of the page with
  // it.
  throw new Error('This component always fails, to show what is drawn then');
};

export const Topic = () => (
  <View>
    <Show name="Body with heading, loading" style={[framed, { height: 340 }]}>
      <LMLoadingContainer isLoading header="Your details" subheader="Check them with care" split />
    </Show>
    <Show name="Form body" style={[framed, { height: 200 }]}>
      <LMOnboardingContainer header="Your address">
        <LMText>The form</LMText>
      </LMOnboardingContainer>
    </Show>
    <Show name="Modal body" style={[framed, fullWidth, { height: 240 }]}>
      <LMModalContainer onClose={() => {}}>
        <LMContainer>
          <LMText>The terms</LMText>
        </LMContainer>
      </LMModalContainer>
    </Show>
    <Show name="Dark modal">
      <StaticModal />
    </Show>
    <Show name="Errors: card, on dark, after a failure">
      <LMDefaultErrorCard onPress={() => {}} />
      <View style={s.bg_black}>
        <LMDefaultErrorCard onDarkBackground onPress={() => {}} />
      </View>
      <LMErrorBoundary>
        <Failing />
      </LMErrorBoundary>
    </Show>
  </View>
);
