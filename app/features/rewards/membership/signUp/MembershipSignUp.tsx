/*
 * Shows the membership offer as a full page: a picture, the plan's details under it and a fixed
 * bar with the join button. The screen runs the routing hook first, which may lead elsewhere, and
 * shows the offer as soon as the store holds an eligible plan. Until then it shows a loader, or an
 * error card whose button asks for the status again. While the offer is open, the scroll position
 * drives one flag that recolours the status bar, the header strip and the close button together.
 */
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getMembershipSignupBypass } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { MembershipSignUpImage } from '#/core/images/membership/signUp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMStatusBar } from '#/core/sharedComponents/progress/LMStatusBar';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { contextOf } from '#/features/comingIn/idv/contexts';
import {
  createMembershipRequest,
  GET_MEMBERSHIP_STATUS_REQUEST,
  getMembershipStatus as fetchMembershipStatus,
} from '../actions';
import { getMembershipEligiblePlan, getMembershipStatus } from '../selectors';
import type { MembershipPlan } from '../types';
import { MembershipPlanView, OVERLAP } from './MembershipPlanView';
import { useSignUpRouting } from './useSignUpRouting';

/**
 * OVERLAP is added here and taken off again in followScroll, so the point where the colours switch
 * doesn't depend on it.
 */
const PICTURE_HEIGHT = 260 + OVERLAP;

/**
 * Matches CloseControl, an icon of sizes.h1 with pa3 padding above and below. Change one without
 * the other and the white strip no longer fits the button.
 */
const CONTROL_HEIGHT = sizes.h1 + 2 * sizes.pa3;

/**
 * On iOS the negative offset casts the shadow upwards, over the page; Android draws its shadow
 * from elevation.
 */
const joinBar: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: -2 },
  shadowRadius: 2,
  shadowOpacity: 0.04,
  elevation: 3,
};

const CloseControl = ({ color }: { color: string }) => {
  const goBack = useGoBack();
  // The button adds the top inset itself, because the screen's SafeAreaView pads only the bottom
  // edge.
  const { top } = useSafeAreaInsets();
  const close = () => {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_DISMISS_CLICK);
    goBack();
  };
  return (
    <Pressable
      accessibilityLabel={t('sharedComponents.close')}
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      onPress={close}
      style={[s.absolute, s.right_0, s.pa3, { top }]}
      testID="closeBtn"
    >
      <CloseIconThicker color={color} size={sizes.h1} />
    </Pressable>
  );
};

/**
 * Returns the press handler. The identity check comes before the credit check, so a plan that
 * requires both opens idvConfirmInfo. The bypass flag skips both steps and leads straight to the
 * purchase.
 */
const useGetStarted = ({ idv, creditCheck }: MembershipPlan['requiredSignupSteps']) => {
  const dispatch = useAppDispatch();
  const isBypassed = useAppSelector(getMembershipSignupBypass);
  return () => {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_GET_STARTED_CLICK);
    if (!isBypassed && idv) {
      NavigationService.navigate('idvConfirmInfo', contextOf('MEMBERSHIP').params);
    } else if (!isBypassed && creditCheck) {
      // This branch opens no route itself; it only sends the request, with no details filled in.
      dispatch(createMembershipRequest({}));
    } else {
      NavigationService.navigate('membershipConfirmPurchase');
    }
  };
};

const Offer = ({ plan }: { plan: MembershipPlan }) => {
  const getStarted = useGetStarted(plan.requiredSignupSteps);
  const scrollView = useRef<ScrollView>(null);
  // The first size change is the initial layout, and this ref swallows it so that the page opens
  // at its top. It is a ref because changing it needs no new render.
  const isLaidOut = useRef(false);
  const headerHeight = useSafeAreaInsets().top + CONTROL_HEIGHT;
  const [isPictureCovered, setIsPictureCovered] = useState(false);
  // With a header 100 high, the flag turns on past an offset of 160, that is 260 + OVERLAP -
  // OVERLAP - 100. Scroll events come often, but setting the same boolean again changes nothing on
  // screen.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsPictureCovered(nativeEvent.contentOffset.y > PICTURE_HEIGHT - OVERLAP - headerHeight);

  /** An answer that opens at the foot of the page would stay out of sight. */
  const followAnswer = () => {
    if (isLaidOut.current) scrollView.current?.scrollToEnd({ animated: true });
    isLaidOut.current = true;
  };
  // The picture must stay the first child of the ScrollView, since stickyHeaderIndices names it by
  // position. The header strip comes last so that it lies on top, and box-none lets touches beside
  // the button through to the page.
  return (
    <>
      <LMStatusBar barStyle={isPictureCovered ? 'dark-content' : 'light-content'} />
      <ScrollView
        bounces={false}
        onContentSizeChange={followAnswer}
        onScroll={followScroll}
        ref={scrollView}
        scrollEventThrottle={16}
        stickyHeaderIndices={[0]}
        style={[s.flx_i, s.bg_white]}
      >
        <View>
          <MembershipSignUpImage height={PICTURE_HEIGHT} />
        </View>
        <MembershipPlanView {...plan} />
      </ScrollView>
      <View style={[s.bg_white, s.br4, s.br__top, s.pa3, joinBar]}>
        <LMButton
          type="primary-dark"
          semiRounded
          buttonV2
          I18nId="membership.signUp.getStarted"
          onPress={getStarted}
          testID="joinBtn"
          textStyle={s.f6}
        />
      </View>
      <View
        pointerEvents="box-none"
        style={[s.absolute, s.w_100, isPictureCovered && s.bg_white, { height: headerHeight }]}
      >
        <CloseControl color={isPictureCovered ? palette.black : palette.white} />
      </View>
    </>
  );
};

/** Until the offer is there. */
const Waiting = () => {
  const dispatch = useAppDispatch();
  // A null status with no request running means that there is nothing to wait for, so the error
  // card takes the loader's place. A known status without a plan keeps the loader.
  const isUnknown = useAppSelector(getMembershipStatus) === null;
  const isLoading = useIsLoading(GET_MEMBERSHIP_STATUS_REQUEST);
  return (
    <>
      <LMStatusBar barStyle="dark-content" />
      {isUnknown && !isLoading ? (
        <View style={[s.flx_i, s.jcc]}>
          <LMDefaultErrorCard onPress={() => dispatch(fetchMembershipStatus())} />
        </View>
      ) : (
        <View aria-busy style={[s.flx_i, s.aic, s.jcc]}>
          <LMLoadingLogo />
        </View>
      )}
      <CloseControl color={palette.black} />
    </>
  );
};

export const MembershipSignUp = () => {
  // Called above the choice between the two views, so that the routing works both before and after
  // a plan arrives.
  useSignUpRouting();
  const plan = useAppSelector(getMembershipEligiblePlan);
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      {plan ? <Offer plan={plan} /> : <Waiting />}
    </SafeAreaView>
  );
};
