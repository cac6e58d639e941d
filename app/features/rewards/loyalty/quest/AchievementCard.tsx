import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getIsFetching, getOrdersErrorKey } from '#/features/paying/orders/selectors';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';
import { QUEST_ACHIEVEMENT_CARD_HEIGHT, QUEST_ACHIEVEMENT_CARD_WIDTH } from '../offers/sizes';
import { getLoyaltyStatus } from '../selectors';
import type { AchievementId } from './achievements';
import { getIsAchievementComplete } from './selectors';

const openCategory = (categorySlug: string) =>
  NavigationService.navigate('categoryScreenModal', { categorySlug, backTitle: '' });

const OPEN: Record<AchievementId, () => void> = {
  downloadApp: () => NavigationService.navigate('shopDirectory'),
  joinNuvraRewards: () => NavigationService.navigate('loyalty'),
  firstPurchase: () => openCategory('most-popular'),
  shopSUP: () => openCategory(GHOST_CARD_CATEGORY_SLUG),
  setUpLMCard: () => NavigationService.navigate('walletTab'),
  inStorePurchase: () => NavigationService.navigate('walletTab'),
};

const ORDERED: AchievementId[] = ['firstPurchase', 'shopSUP', 'inStorePurchase'];

/** Whether the answer that decides on the achievement has failed, or is on its way. */
const getSource = (id: AchievementId) => (state: RootState) => {
  if (ORDERED.includes(id))
    return getOrdersErrorKey(state) ? 'failed' : getIsFetching(state) && 'loading';
  if (id !== 'joinNuvraRewards') return false;
  const { errorMessage, isFetching } = getLoyaltyStatus(state);
  return errorMessage ? 'failed' : isFetching && 'loading';
};

interface Props {
  id: AchievementId;
  title: string;
  /** The button's label. */
  cta: string;
  icon: ReactElement;
  style?: StyleProp<ViewStyle>;
}

export const AchievementCard = ({ id, title, cta, icon, style }: Props) => {
  const isComplete = useAppSelector(getIsAchievementComplete(id));
  const source = useAppSelector(getSource(id));

  const handleAchievementPress = () => {
    amplitudeClient.logEventWithProps('First 60D quest - task CTA - Pressed', { task: id });
    OPEN[id]();
  };
  const drawFoot = () => {
    if (source === 'failed') return null;
    if (source)
      return <LMHorizontalLoader loading width={QUEST_ACHIEVEMENT_CARD_WIDTH / 2} height={20} />;
    if (!isComplete)
      return (
        <LMButton
          type="primary-dark"
          semiRounded
          small
          onPress={handleAchievementPress}
          style={styles.button}
          textStyle={s.f6}
          testID={`achievement-${id}`}
        >
          {cta}
        </LMButton>
      );
    return (
      <View style={[s.flx_row, s.aic, s.bg_primary, s.br5, s.ph2, s.pv1]}>
        <CheckIcon size={16} />
        <LMText I18nId="loyaltyV2.firstSixtyDays.done" style={[s.f6, s.b, s.ml1]} />
      </View>
    );
  };
  return (
    <View
      style={[
        s.br4,
        s.aic,
        s.jcsb,
        s.pa3,
        s.mb3,
        styles.tile,
        isComplete ? s.bg_gray96 : styles.open,
        style,
      ]}
    >
      <View aria-hidden style={[s.jcc, styles.icon]}>
        {icon}
      </View>
      <LMText style={[s.f6, s.b, s.tc, s.mv2]}>{title}</LMText>
      <View style={[s.jcc, styles.foot]}>{drawFoot()}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  // Grows where the title takes more lines.
  tile: { width: QUEST_ACHIEVEMENT_CARD_WIDTH, minHeight: QUEST_ACHIEVEMENT_CARD_HEIGHT },
  icon: { flexGrow: 1 },
  open: {
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 13,
    elevation: 4,
  },
  foot: { height: 34 },
  // The longest label fits the narrowest tile.
  button: { borderRadius: 12, paddingHorizontal: 8 },
});
