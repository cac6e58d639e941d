import { Image, StyleSheet, View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getFriendlyPlatformName } from '#/core/helpers/platform';
import { MembershipThumbsUpImage } from '#/core/images/membership/thumbsUp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCountryCode } from '#/core/requests/context';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getLumoraCardImage } from '#/features/inStore/lumoraCard/art/getLumoraCardImage';
import { MEMBERSHIP_STATUS } from '../constants';

const openConfirmation = () => NavigationService.navigate('membershipConfirmation');

const openCardSetUp = () => {
  amplitudeClient.logEventWithProps(analyticsEventNames.CARD_SETUP_CLICK, {
    context: 'membership',
  });
  NavigationService.navigate('lumoraCardAddToWallet');
};

const CardFace = () => (
  <Image
    accessible={false}
    source={getLumoraCardImage('lumoraCard', getCountryCode(), undefined, true)?.image}
    style={styles.card}
  />
);

interface Props {
  /** The service card is in a phone's wallet or on a watch. */
  isLumoraCardSetup: boolean;
  membershipStatus: string | null;
}

/** Sends who was approved to the confirmation, and a member without the card to the wallet. */
export const CompleteMembershipSetup = ({ isLumoraCardSetup, membershipStatus }: Props) => {
  const isPending = membershipStatus === MEMBERSHIP_STATUS.ACTIVE_PENDING_CONFIRMATION;
  const part = isPending ? 'pendingConfirmation' : 'cardNotSetup';
  const texts = `membership.management.completeSetup.${part}`;
  const description = isLumoraCardSetup ? 'cardSetup.description' : 'cardNotSetup.description';
  return (
    <View style={[s.bg_gray96, s.br3, s.pa3, s.mv3, s.aic]} testID="completeMembershipSetup">
      {isPending ? <MembershipThumbsUpImage width={110} style={styles.atEnd} /> : <CardFace />}
      <LMText I18nId={`${texts}.title`} style={[s.f4, s.b, s.tc, s.mt3]} />
      <LMText
        I18nId={`${texts}.${isPending ? description : 'description'}`}
        interpolationValues={{ platform: getFriendlyPlatformName() }}
        style={[s.f5, s.tc, s.mt2, s.mb3]}
      />
      <LMButton
        type="primary-dark"
        semiRounded
        fullWidth
        I18nId={`${texts}.button`}
        onPress={isPending ? openConfirmation : openCardSetUp}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  atEnd: { alignSelf: 'flex-end' },
  card: { width: 80, height: 49 },
});
