/*
 * Shows how many purchases a team has made towards its goal, as text and as a bar. The count comes
 * from the team helpers and the goal from the challenge, while the user's success is passed in and
 * controls the chip and the bar's colour. The chip also keeps a small press counter for
 * development builds.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { environment } from '#/core/config/environment';
import { t } from '#/core/i18n/I18n';
import { Checkmark } from '#/core/icons/Checkmark';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMProgressBar } from '#/core/sharedComponents/progress/LMProgressBar';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { updateShownGPCSuccessScreen } from '../../actions';
import type { GroupPointChallenge } from '../../types';
import { getPurchaseCount } from '../team';

interface Props {
  challenge: GroupPointChallenge;
  userWasSuccessful: boolean;
}

/**
 * Counted within one mount of the chip, with no time limit between presses.
 */
const PRESSES_TO_RESET = 5;

/** In a development build, five presses let the success screen show again. */
const CompletedChip = () => {
  const dispatch = useAppDispatch();
  const [presses, setPresses] = useState(0);
  // Four presses bring the counter to 4; on the fifth, 4 + 1 equals 5, so false is dispatched and
  // the counter returns to 0, ready for another round. Outside development the Pressable is
  // disabled and this is not reached by a press.
  const countPress = () => {
    const isLast = presses + 1 === PRESSES_TO_RESET;
    if (isLast) dispatch(updateShownGPCSuccessScreen(false));
    setPresses(isLast ? 0 : presses + 1);
  };
  return (
    <Pressable disabled={!environment.isDev} onPress={countPress} testID="gpcCompletedChip">
      <LMChip
        v2
        leftIcon={<Checkmark size={14} />}
        text={<LMText I18nId="loyaltyV2.gpc.completed" style={[s.f7, s.b]} />}
        style={s.bg_primary}
      />
    </Pressable>
  );
};

export const LoyaltyGPCProgress = ({ challenge, userWasSuccessful }: Props) => {
  const { purchaseGoal } = challenge;
  // May exceed the goal. The text then shows the real number, while the bar is capped: 7 purchases
  // for a goal of 5 read as 7 but fill the bar to 5 of 5. The bar turns to the primary colour on
  // the user's success, not when it is full, so a full bar can still be black.
  const purchaseCount = getPurchaseCount(challenge);
  return (
    <View>
      <View style={[s.flx_row, s.aic, s.jcsb, s.mb2]}>
        <LMMarkupText style={s.f3}>
          {t('loyaltyV2.gpc.purchasesProgress', { purchaseCount, purchaseGoal })}
        </LMMarkupText>
        {userWasSuccessful ? <CompletedChip /> : null}
      </View>
      <LMProgressBar
        accessibilityLabel={t('loyaltyV2.gpc.purchasesMade', { purchaseCount, purchaseGoal })}
        height={6}
        max={purchaseGoal}
        now={Math.min(purchaseCount, purchaseGoal)}
        barColor={userWasSuccessful ? palette.primary : palette.black}
      />
    </View>
  );
};
