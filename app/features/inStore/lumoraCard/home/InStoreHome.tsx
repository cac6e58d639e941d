import { useIsFocused } from '@react-navigation/native';
import { memo, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { RadiusSeparator } from '#/core/sharedComponents/cards/RadiusSeparator';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { LMAccountDeactivatedNotification } from '#/features/account/consumer/components/LMAccountDeactivatedNotification';
import { getIsAccountSelfDeactivated } from '#/features/account/consumer/selectors';
import { CARD_HEIGHT } from '#/features/account/creditLimit/availableToSpend/CardStrip';
import { GET_MEMBERSHIP_STATUS_REQUEST } from '#/features/rewards/membership/actions';
import { MembershipStatusMessage } from '#/features/rewards/membership/components/MembershipStatusMessage';
import { MEMBERSHIP_STATUS } from '#/features/rewards/membership/constants';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { shouldHideInStoreToolTip } from '../actions';
import { getIsLumoraCardAdded, getShowInStoreToolTip } from '../selectors';
import { InStoreBody } from './InStoreBody';
import { InStoreHeader, SHEET_OVERLAP } from './InStoreHeader';
import { InStoreMapButton } from './pieces/InStoreMapButton';
import { InStoreRenewToast } from './pieces/InStoreRenewToast';
import { PayButtonTip } from './pieces/PayButtonTip';
import { useHeaderAmount } from './useHeaderAmount';
import { useNearbyStores } from './useNearbyStores';
import { useRenewToast } from './useRenewToast';
import { useServicesSheet } from './useServicesSheet';

const PINNED = [0];

const { PAYMENT_OVERDUE, PENDING_CANCELLATION } = MEMBERSHIP_STATUS;

const MembershipNotice = () => {
  const status = useAppSelector(getMembershipStatus);
  const isLoading = useIsLoading(GET_MEMBERSHIP_STATUS_REQUEST, true);
  if (isLoading || (status !== PAYMENT_OVERDUE && status !== PENDING_CANCELLATION)) return null;
  return <MembershipStatusMessage membershipStatus={status} containerStyle={[s.mh3, s.mv0]} />;
};

/** The card tab once it has loaded: a sheet of stores that slides over the amount to spend. */
export const InStoreHome = memo(function InStoreHome() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const isTipDue = useAppSelector(getShowInStoreToolTip);
  const isFocused = useIsFocused();
  const isDeactivated = useAppSelector(getIsAccountSelfDeactivated);
  const [tipPosition, setTipPosition] = useState({ x: 0, y: 0 });
  const { isSummaryLoading, isLimitLoading } = useHeaderAmount(isCardAdded);
  const nearby = useNearbyStores();
  const renewToast = useRenewToast();
  useServicesSheet(nearby.isLoading);
  // Sheets that open by themselves come first.
  const hasTip = isTipDue && isCardAdded && isFocused && !isSummaryLoading && !nearby.isLoading;

  const hideTip = () => dispatch(shouldHideInStoreToolTip());
  const hideCoveredTip = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    if (nativeEvent.contentOffset.y >= CARD_HEIGHT) hideTip();
  };
  const openMap = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.CARD_MAP_CLICK, {
      isInStoreSetup: isCardAdded,
    });
    NavigationService.navigate('storeLocationsModal');
  };

  return (
    <View style={[s.flx_i, isCardAdded ? s.bg_white : s.bg_primary, { paddingTop: top }]}>
      {isDeactivated ? <LMAccountDeactivatedNotification /> : null}
      <ScrollView
        contentContainerStyle={styles.grows}
        onScroll={isTipDue ? hideCoveredTip : undefined}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={PINNED}
        testID="inStoreHome"
      >
        <InStoreHeader
          isCardAdded={isCardAdded}
          loading={isCardAdded ? isSummaryLoading : isLimitLoading}
          setTipPosition={setTipPosition}
        />
        <View style={[styles.grows, styles.overHeader]}>
          <RadiusSeparator height={SHEET_OVERLAP} />
          <MembershipNotice />
          <InStoreBody {...nearby} isSummaryLoading={isSummaryLoading} />
        </View>
      </ScrollView>
      {renewToast.isShown && !isSummaryLoading ? (
        <InStoreRenewToast onClose={renewToast.close} show />
      ) : null}
      {hasTip ? <PayButtonTip onClose={hideTip} position={tipPosition} /> : null}
      {nearby.isLoading || nearby.noNearbyStore ? null : <InStoreMapButton onPress={openMap} />}
      <SnackBarContainer channel="loyalty" containerStyle={{ top }} position="top" />
    </View>
  );
});

const styles = StyleSheet.create({
  grows: { flexGrow: 1 },
  // A scroll view lifts its pinned header to 10.
  overHeader: { zIndex: 11 },
});
