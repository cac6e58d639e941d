import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { getIsFlexRedesignEnabled } from '#/core/featureFlags/selectors';
import { afterInteractions } from '#/core/helpers/afterInteractions';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { InfoIconBlack } from '#/core/icons/InfoIconBlack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { clearCreditLimitFailure, getCreditLimit } from '#/features/account/creditLimit/actions';
import * as creditLimit from '#/features/account/creditLimit/selectors';
import * as orders from '#/features/paying/orders/selectors';
import { preloadOrders } from '#/features/paying/orders/state/loadingActions';
import { updateShowFavoritesInBudgetingMode } from '../actions';
import { FavoritesSheet, type SheetRouteProps } from '../sheets/FavoritesSheet';
import { BudgetRow } from './BudgetRow';
import { PossiblePaymentSchedule } from './PossiblePaymentSchedule';
import type { SelectedTotal } from './useSelection';

const useLoadWhenOpened = () => {
  const store = useAppStore();
  useEffect(
    () =>
      afterInteractions(() => {
        const state = store.getState();
        if (!creditLimit.getIsFetching(state) && !creditLimit.getIsCreditLimitFetched(state))
          store.dispatch(getCreditLimit());
        if (!orders.getIsFetching(state)) store.dispatch(preloadOrders());
      }),
    [store],
  );
};

const BudgetRows = () => {
  const limit = useAppSelector(creditLimit.getCreditLimitToShow);
  const isFetchingLimit = useAppSelector(creditLimit.getIsFetching);
  const isLimitKnown = useAppSelector(creditLimit.getIsCreditLimitFetched);
  const isFlexRedesign = useAppSelector(getIsFlexRedesignEnabled);
  const owed = useAppSelector(orders.getPaymentSummaryTotalOwed);
  const isFetchingOrders = useAppSelector(orders.getIsFetching);
  return (
    <View style={styles.rows}>
      <BudgetRow
        label={
          isFlexRedesign
            ? t('favorites.budgetingPlanModal.payin4AvailableToSpend')
            : t('favorites.budgetingPlanModal.availableToSpend')
        }
        icon={
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('favorites.labels.aboutLimit')}
            hitSlop={HIT_SLOP}
            onPress={() => NavigationService.navigate('creditLimitDisclaimer', { amount: limit })}
            style={s.ml2}
          >
            <InfoIconBlack size={16} />
          </TouchableOpacity>
        }
        value={formatMoney(limit)}
        loading={isFetchingLimit || !isLimitKnown}
      />
      <BudgetRow
        label={t('favorites.budgetingPlanModal.currentlyOwe')}
        value={formatMoney(owed ?? {})}
        loading={isFetchingOrders}
      />
    </View>
  );
};

interface Props extends SheetRouteProps {
  totalAmountSelected?: SelectedTotal;
  hasMultipleCurrencies?: boolean;
}

export const FavouritesPlanBudgetBottomSheet = ({
  navigation,
  totalAmountSelected,
  hasMultipleCurrencies,
}: Props) => {
  const dispatch = useAppDispatch();
  const isFetchingLimit = useAppSelector(creditLimit.getIsFetching);
  const limitError = useAppSelector(creditLimit.getErrorMessage);
  const isOverdue = useAppSelector(orders.getHasOverdueOrders);
  useLoadWhenOpened();

  const makePayment = () => {
    NavigationService.popToTop();
    NavigationService.navigate('ordersManagement');
    dispatch(updateShowFavoritesInBudgetingMode(false));
  };

  return (
    <FavoritesSheet
      navigation={navigation}
      title={t('favorites.budgetingPlanModal.title')}
      onClose={() => limitError && dispatch(clearCreditLimitFailure())}
    >
      <LMText style={[s.f1, s.b, s.tc]}>{totalAmountSelected?.formattedAmount}</LMText>
      <LMText I18nId="favorites.budgetingPlanModal.totalAmount" style={[s.tc, s.gray40]} />
      {hasMultipleCurrencies ? (
        <LMText
          I18nId="favorites.budgetingPlanModal.multipleCurrenciesDisclaimer"
          style={[s.f7, s.tc, s.gray40, s.mt1]}
        />
      ) : null}
      <BudgetRows />
      <View style={[s.minh4, s.pb2]}>
        {isFetchingLimit ? (
          <View style={[s.absolute_fill, s.aic, s.jcc]}>
            <LMActivityIndicator />
          </View>
        ) : isOverdue ? (
          <LMButton
            semiRounded
            I18nId="favorites.budgetingPlanModal.makePayment"
            onPress={makePayment}
            style={styles.payButton}
          />
        ) : (
          <PossiblePaymentSchedule total={totalAmountSelected?.amount ?? 0} />
        )}
        {limitError ? <LMErrorText style={[s.tc, s.mt3]}>{limitError}</LMErrorText> : null}
      </View>
    </FavoritesSheet>
  );
};

const styles = StyleSheet.create({
  rows: { marginTop: 24, gap: 1, borderRadius: 12, overflow: 'hidden' },
  payButton: { marginTop: 40 },
});
