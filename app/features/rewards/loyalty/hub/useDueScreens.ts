import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import {
  getIsLoyaltyEnabled,
  getIsLoyaltyFetching,
  getShowHubTutorial,
  getShowTierUnlockedNotification,
} from '../selectors';

interface TabEvents {
  addListener: (event: 'tabPress', listener: () => void) => () => void;
}

/** Opens the tutorial, and after it the sheet for a new tier, while the consumer looks at the hub. */
export const useDueScreens = () => {
  const navigation = useNavigation<TabEvents>();
  const isEnabled = useAppSelector(getIsLoyaltyEnabled);
  const isFetching = useAppSelector(getIsLoyaltyFetching);
  const isTutorialDue = useAppSelector(getShowHubTutorial);
  const isTierDue = useAppSelector(getShowTierUnlockedNotification);
  const hasOpenedTutorial = useRef(false);

  // Who steps back out of the tutorial comes to the hub, and sees it again at the next visit.
  useEffect(
    () =>
      navigation.addListener('tabPress', () => {
        hasOpenedTutorial.current = false;
      }),
    [navigation],
  );

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) return;
      if (isTutorialDue) {
        if (!hasOpenedTutorial.current) NavigationService.navigate('loyaltyHubTutorialScreen');
        hasOpenedTutorial.current = true;
      } else if (isTierDue && !isFetching) {
        NavigationService.navigate('loyaltyTierUnlockedBottomSheet');
      }
    }, [isEnabled, isFetching, isTutorialDue, isTierDue]),
  );
};
