import { useEffect } from 'react';
import { Dimensions, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { JaggedLine } from '#/core/icons/JaggedLine';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMAvatar } from '#/core/sharedComponents/logos/LMAvatar';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { confettiAnimation } from '#/core/sharedComponents/toast/confettiAnimation';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { Lottie } from '#/platform/views/lottie';
import type { GroupPointChallenge } from '../../types';
import { getGPCAvatarProps } from '../avatars';
import { AutoScroll } from '../components/AutoScroll';
import { LoyaltyGPCShareButton } from '../sharing/LoyaltyGPCShareButton';
import {
  getChallengePointsReward,
  getEarnedPoints,
  getGPCTeamWasSuccessful,
  getGPCUsers,
  getSharedInvitePoints,
  getSortedGPCUsersByCurrentUser,
  getTeamMemberLimit,
} from '../team';

interface Props {
  challenge: GroupPointChallenge;
  screenContext?: string;
}

const WINDOW_WIDTH = Dimensions.get('window').width;
const TEAM_DELAY = 2500;

/** Reaches both edges of the screen. */
const strip: ViewStyle = { width: WINDOW_WIDTH + sizes.f5, marginLeft: -sizes.f5 };
const rowStart = { width: WINDOW_WIDTH / 2 - 2 * sizes.f3 };
const trophy = { width: 90, height: 100 };
const chip: ViewStyle = {
  alignSelf: 'center',
  marginTop: -sizes.f4,
  borderWidth: 3,
  borderColor: palette.white,
};

const useFadeIn = () => {
  const avatarsOpacity = useSharedValue(0);
  useEffect(() => {
    const motion = { duration: 500, easing: Easing.inOut(Easing.ease) };
    avatarsOpacity.value = withDelay(TEAM_DELAY, withTiming(1, motion));
  }, [avatarsOpacity]);
  return useAnimatedStyle(() => ({ opacity: avatarsOpacity.value }));
};

/** The trophy first, then the team with what each member has won. */
const Winners = ({ challenge }: Pick<Props, 'challenge'>) => {
  const fade = useFadeIn();
  const consumerId = useAppSelector(getConsumerId);
  const members = getSortedGPCUsersByCurrentUser(getGPCUsers(challenge), consumerId);
  const avatars = getGPCAvatarProps({
    users: members,
    size: 100,
    labelStyle: [s.f4, s.black],
    maxRowSize: getTeamMemberLimit(challenge),
  });
  return (
    <AutoScroll delay={TEAM_DELAY} style={strip}>
      <View style={rowStart} />
      <LMLoadingImage
        containerStyle={trophy}
        source={{ uri: challenge.successLogo ?? undefined }}
        style={trophy}
      />
      {avatars.map(({ id, ...avatar }, index) => {
        const { purchaseCount, sharedInvitePoints } = members[index];
        const points = getEarnedPoints(id, challenge) + (sharedInvitePoints || 0);
        return (
          <Animated.View key={id} style={[s.ml2, fade]}>
            <LMAvatar {...avatar} />
            {getGPCTeamWasSuccessful(challenge) && purchaseCount > 0 ? (
              <LMChip
                v2
                text={
                  <LMText style={[s.f7, s.b]}>{t('loyaltyV2.gpc.successChip', { points })}</LMText>
                }
                style={[s.bg_primary, chip]}
              />
            ) : null}
          </Animated.View>
        );
      })}
    </AutoScroll>
  );
};

/** Shown once: the consumer's team has won. */
export const LoyaltyGPCSuccessScreen = ({ challenge, screenContext }: Props) => {
  const consumerId = useAppSelector(getConsumerId);
  const points = getEarnedPoints(consumerId, challenge) + getSharedInvitePoints(challenge);

  const close = () =>
    NavigationService.navigateReplace({
      routeName: 'loyaltyGPCScreen',
      params: { gpcId: challenge.uuid, screenContext, previousScreen: 'success' },
    });
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <View aria-hidden pointerEvents="none" style={[s.absolute_fill, s.of_hidden]}>
        <Lottie
          autoPlay
          loop={false}
          resizeMode="cover"
          source={confettiAnimation}
          speed={0.75}
          style={[s.w_100, s.h_100]}
        />
      </View>
      <LMCloseButton
        relative
        small
        type="thicker"
        color={palette.black}
        onPress={close}
        style={[s.asfe, s.ma2]}
      />
      <View style={[s.flx_i, s.jcfe]}>
        <Winners challenge={challenge} />
      </View>
      <View style={[s.flx_i, s.aic, s.ph4, s.pt4]}>
        <View>
          <LMText
            I18nId="loyaltyV2.gpc.successfulTeamTitle"
            interpolationValues={{ points: getChallengePointsReward(challenge) }}
            role="heading"
            style={[s.f2, s.b, s.tc]}
          />
          <View style={s.ml4}>
            <JaggedLine />
          </View>
        </View>
        <LMMarkupText style={[s.tc, s.mv3]}>
          {t('loyaltyV2.gpc.successfulTeamSubtitle', { points })}
        </LMMarkupText>
        <LoyaltyGPCShareButton small challenge={challenge} screenContext={screenContext} />
      </View>
    </SafeAreaView>
  );
};
