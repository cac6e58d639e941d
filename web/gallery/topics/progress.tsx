import { useState } from 'react';
import { View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMGaugeChart } from '#/core/sharedComponents/charts/LMGaugeChart';
import { LMPagedLineChart } from '#/core/sharedComponents/charts/LMPagedLineChart';
import { PriceIndicator } from '#/core/sharedComponents/charts/PriceIndicator';
import { LMProgressBar } from '#/core/sharedComponents/progress/LMProgressBar';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMProgressStepper } from '#/core/sharedComponents/progress/LMProgressStepper';
import { LMTabHeader } from '#/core/sharedComponents/progress/LMTabHeader';
import { LMTabSelector } from '#/core/sharedComponents/progress/LMTabSelector';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { LMTabIconWithLabel } from '#/shell/navigators/tabs/LMTabIconWithLabel';
import { fullWidth, Show } from '../Show';

const Best = () => (
  <LMText maxFontSizeMultiplier={1.2} style={[s.white, s.f7]}>
    Best week
  </LMText>
);

const POINTS = [3, 5, 4, 8, 7, 9, 12, 10].map((y, x) => ({
  x,
  y,
  xLabel: `W${x + 1}`,
  emphasize: x === 3,
  verticalLine: x === 3,
  renderTooltip: x === 3 ? () => <Best /> : undefined,
}));

const TABS = ['Purchase agreement', 'Privacy'];

const doNothing = () => {};

const ROUTES = [
  { key: 'open', title: 'Active' },
  { key: 'done', title: 'Completed' },
];

const Selector = () => {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      renderScene={({ route }) => <LMText style={s.pa3}>{route.title}</LMText>}
      renderTabBar={props => <LMTabSelector {...props} tabs={ROUTES} />}
    />
  );
};

export const Topic = () => {
  const [step, setStep] = useState(1);
  const [tab, setTab] = useState(TABS[0]);
  return (
    <View>
      <Show name="Header of a flow, step bar, markers, bar">
        <LMProgressHeader
          title="Your address"
          currentStep={step}
          shrinkTitle={step > 2}
          onNavBack={() => setStep(step - 1)}
          onCloseButton={doNothing}
        />
        <View style={[s.flx_row, s.aic, s.mv3]}>
          <LMProgressStepper totalSteps={4} currentStep={step - 1} />
        </View>
        <LMProgressBar accessibilityLabel="Paid" now={step * 25} height={12} />
        <LMButton small onPress={() => setStep(step + 1)} style={s.mt2}>
          Next step
        </LMButton>
      </Show>
      <Show name="Tab header">
        <LMTabHeader
          options={TABS.map(name => ({
            name,
            selected: name === tab,
            onPress: () => setTab(name),
          }))}
        />
      </Show>
      <Show name="Tab selector" style={{ height: 130 }}>
        <Selector />
      </Show>
      <Show name="Tabs" style={[s.flx_row, { height: 79 }]}>
        <LMTabIconWithLabel focused name="shopDirectoryTab" label="Shop" />
        <LMTabIconWithLabel name="ordersTab" label="Commandes" />
        <LMTabIconWithLabel name="walletTab" label="In store" />
        <LMTabIconWithLabel name="loyaltyTab" label="Rewards" />
        <LMTabIconWithLabel name="myLumoraReddotTab" label="Profile" />
      </Show>
      <Show name="Gauges" style={s.aic}>
        <LMGaugeChart value={72} label="Good" noteText="Up by 4" width={300} />
        <LMGaugeChart size="mini" value={30} label="Low" />
      </Show>
      <Show name="Chart" style={fullWidth}>
        <LMPagedLineChart showPastIndicator showFutureIndicator data={POINTS} height={220} />
      </Show>
      <Show name="Price level">
        <PriceIndicator value={2} countryCode="GB" />
      </Show>
    </View>
  );
};
