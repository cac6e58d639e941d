/*
 * Lays a white panel with a join button and the terms over the bottom of its parent. The place is
 * handed to the prompt hook on render; a press then logs its own event and dispatches the
 * enrollment change, by way of useActOnce, which is also given the fetching flag.
 */
import { StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { changeEnrollment } from '../actions';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { useJoinPromptEvent } from '../joining/useJoinPromptEvent';
import { getCurrentTierName, getLoyaltyStatus } from '../selectors';

/**
 * Goes to the prompt hook and into the press event, so that both name the same place.
 */
const PLACE = {
  triggerContext: 'Nuvra Rewards tab',
  context: 'Fixed opt in section',
  currentScreen: 'Nuvra Hub',
};

/** The way into the program, over the foot of the hub. */
export const LoyaltyFixedOptInSection = () => {
  const dispatch = useAppDispatch();
  const { isFetching } = useAppSelector(getLoyaltyStatus);
  const tier = useAppSelector(getCurrentTierName);
  useJoinPromptEvent(PLACE);

  const [handleOptInButtonPress] = useActOnce(() => {
    // Logged ahead of the dispatch, with the tier as it stood before joining.
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      ...PLACE,
      tier,
    });
    dispatch(changeEnrollment(true));
  }, isFetching);

  return (
    <View style={[s.absolute, s.bottom_0, s.w_100, s.bg_white, s.pa3, styles.panel]}>
      <LMButton
        fullWidth
        semiRounded
        I18nId="loyaltyV2.optInButtonTitle"
        onPress={handleOptInButtonPress}
        style={styles.button}
        type="primary"
      />
      <LoyaltyOptInTerms style={s.mt2} />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  button: { height: 64 },
});
