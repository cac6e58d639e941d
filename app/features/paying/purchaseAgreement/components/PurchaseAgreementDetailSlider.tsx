import { useMemo, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { t } from '#/core/i18n/I18n';
import { s, sizes } from '#/core/styles/tachyons';
import type { PurchaseAgreementRecord } from '../types';
import { DOTS_HEIGHT, PageDots } from './PageDots';
import { PurchaseAgreementContainerReceipt } from './PurchaseAgreementContainerReceipt';
import { PurchaseAgreementPaymentMethodInfo } from './PurchaseAgreementPaymentMethodInfo';
import { Wiggle } from './Wiggle';

interface Props {
  purchaseAgreement: PurchaseAgreementRecord;
  sliderIndex: number;
  setSliderIndex: (index: number) => void;
  scrollHeight: number;
  updateScrollHeight: (height: number) => void;
  doWiggle: boolean;
}

/** Leaves a thumb room to swipe under the one row. */
const gap: ViewStyle = { height: 280 };

/** The payment method and the receipt, side by side. It is as high as the page on show. */
export const PurchaseAgreementDetailSlider = ({
  purchaseAgreement,
  sliderIndex,
  setSliderIndex,
  scrollHeight,
  updateScrollHeight,
  doWiggle,
}: Props) => {
  const { width } = useWindowDimensions();
  const heights = useRef([0, 0]);
  const routes = useMemo(
    () => [
      { key: 'method', title: t('orders.paymentType.paymentMethod'), position: 0 },
      { key: 'receipt', title: t('orders.refunds.orphan.selected.order.title'), position: 1 },
    ],
    [],
  );

  const pages = useMemo(() => {
    const receipt = (
      <View style={s.ph3}>
        <PurchaseAgreementContainerReceipt purchaseAgreement={purchaseAgreement} />
      </View>
    );
    const method = (
      <Wiggle isOn={doWiggle} next={receipt}>
        <View style={s.ph3}>
          <PurchaseAgreementPaymentMethodInfo paymentMethod={purchaseAgreement.paymentMethod} />
          <View style={gap} />
        </View>
      </Wiggle>
    );
    return [method, receipt];
  }, [purchaseAgreement, doWiggle]);

  const fitTo = (index: number) => updateScrollHeight(heights.current[index] + sizes.mb4);
  const measure = (index: number, { nativeEvent }: LayoutChangeEvent) => {
    heights.current[index] = nativeEvent.layout.height;
    if (index === sliderIndex) fitTo(index);
  };

  return (
    <View style={{ height: scrollHeight + DOTS_HEIGHT }}>
      <TabView
        initialLayout={{ width }}
        navigationState={{ index: sliderIndex, routes }}
        onIndexChange={index => {
          fitTo(index);
          setSliderIndex(index);
        }}
        renderTabBar={props => <PageDots {...props} />}
        renderScene={({ route: { position } }) => (
          <View onLayout={event => measure(position, event)}>{pages[position]}</View>
        )}
      />
    </View>
  );
};
