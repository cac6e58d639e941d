/*
 * Splits the loaded agreements over an active and an inactive tab, or shows an error in their
 * place. Both tabs read the same list from the store and differ only in their filter, so an
 * agreement whose status changes there moves to the other tab without a new load. A request is
 * sent from here only when the consumer retries.
 */
import { useMemo, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabView } from 'react-native-tab-view';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMTabSelector } from '#/core/sharedComponents/progress/LMTabSelector';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import * as actions from '../actions';
import { AgreementError } from '../components/AgreementError';
import { AgreementRow } from '../components/AgreementRow';
import { getBillingAgreements, getErrorDetails, getIsFetching, isActive } from '../selectors';

/**
 * Comparing with `active` serves both tabs: for "CANCELLED" `isActive` gives false, which matches
 * the inactive tab's false and not the active tab's true. An empty result leaves the tab blank.
 */
const Agreements = ({ active }: { active: boolean }) => {
  const { bottom } = useSafeAreaInsets();
  const agreements = useAppSelector(getBillingAgreements);
  return (
    <ScrollView contentContainerStyle={[s.pt3, { paddingBottom: bottom + sizes.pb3 }]}>
      {agreements
        .filter(({ status }) => isActive(status) === active)
        .map(agreement => (
          <AgreementRow key={agreement.id} agreement={agreement} />
        ))}
    </ScrollView>
  );
};

/**
 * The selected tab is local state, so it starts at the active one again whenever the tabs are
 * mounted anew, for instance after loading or an error has replaced them.
 */
const Tabs = () => {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  // Built once, so the titles keep the language they were first rendered in. The keys matter
  // below: `renderScene` treats every key but "activeOrders" as inactive.
  const routes = useMemo(
    () => [
      { key: 'activeOrders', title: t('orders.recurringPaymentsList.activeAgreementsTabHeader') },
      {
        key: 'inactiveOrders',
        title: t('orders.recurringPaymentsList.inactiveAgreementsTabHeader'),
      },
    ],
    [],
  );
  // The starting width leaves out the margin on both sides: a window of 390 with a margin of 16
  // would give 358.
  return (
    <TabView
      initialLayout={{ width: width - 2 * sizes.mh3 }}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderTabBar={props => <LMTabSelector {...props} tabs={routes} />}
      renderScene={({ route }) => <Agreements active={route.key === 'activeOrders'} />}
      style={[s.mh3, s.mt3]}
    />
  );
};

/** Shows the list that the orders screen has loaded. */
export const RecurringPaymentsListContainer = () => {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(getIsFetching);
  const error = useAppSelector(getErrorDetails);
  const header = (
    <View style={s.ph3}>
      <LMHeader
        subheader={t('orders.recurringPaymentsList.subheader', { appName: settings.appName })}
        subheaderStyle={[s.f6, s.gray40, s.mt2]}
      >
        {t('orders.recurringPaymentsList.header')}
      </LMHeader>
    </View>
  );
  // A retry's request clears the error and sets `isFetching`, so the loader takes over from the
  // error.
  return (
    <LMLoadingContainer isLoading={isFetching} header={header} style={s.pa0}>
      {error.errorKey ? (
        <AgreementError {...error} onRetry={() => dispatch(actions.getBillingAgreements())} />
      ) : (
        <Tabs />
      )}
    </LMLoadingContainer>
  );
};
