import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { setTabsToDisplayRoutine } from '#/core/navigation/actions';
import { LMBottomToast } from '#/core/sharedComponents/panels/LMBottomToast';
import { LMBottomTooltip } from '#/core/sharedComponents/panels/LMBottomTooltip';
import { s } from '#/core/styles/tachyons';
import { rootReducer } from '#/shell/rootReducer';
import { fullWidth } from './Show';

const TABS = ['shopDirectoryTab', 'ordersTab', 'walletTab', 'loyaltyTab', 'myLumoraTab'];

const createTabStore = () => {
  const store = createStore(rootReducer);
  store.dispatch(setTabsToDisplayRoutine.trigger({ tabs: TABS }));
  return store;
};

const doNothing = () => {};

/** The panels that know the tab bar, as if it stood under them. */
export const TabPanels = () => {
  const [store] = useState(createTabStore);
  return (
    <Provider store={store}>
      <View style={[fullWidth, s.bg_gray96, s.mb3, { height: 190 }]}>
        <View style={[s.absolute, s.bottom_0, s.w_100]}>
          <LMBottomTooltip
            showIcon
            showButton
            showCloseButton
            title="Pay in store"
            text="Add the card to your phone, and pay in four at the counter."
            buttonText="Show me"
            routeToHover="walletTab"
            onPress={doNothing}
          />
        </View>
      </View>
      <View style={[fullWidth, s.bg_gray96, { height: 260 }]}>
        <LMBottomToast
          showIcon
          showButton
          showCloseButton
          title="New this week"
          text="Stores that you can pay in four now."
          buttonText="See them"
          routeToHover="shopDirectoryTab"
        />
      </View>
    </Provider>
  );
};
