import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { legacy_createStore as createStore } from 'redux';

import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import { aSchedule } from '#/test/orderFixtures';
import { startSagas } from '#/test/sagaStore';
import { drawScreen, showScreen } from '#/test/showScreen';
import { LoyaltyChangePaymentDateSection } from '../components/LoyaltyChangePaymentDateSection';
import { PaymentReschedulerContainerNew } from './PaymentReschedulerContainerNew';

beforeAll(() => setLocale('en-US'));

test("a reused screen doesn't keep the date of the instalment before", () => {
  const offers = [
    { nextPayment: aSchedule(), paymentDateOptions: [new Date(2031, 2, 9)] },
    { nextPayment: aSchedule({ orderId: 1002 }), paymentDateOptions: [new Date(2031, 4, 1)] },
  ];
  const Reused = () => {
    const [offer, setOffer] = useState(offers[0]);
    return (
      <>
        <PaymentReschedulerContainerNew {...offer} />
        <Button title="other order" onPress={() => setOffer(offers[1])} />
      </>
    );
  };
  showScreen(<Reused />);
  fireEvent.press(screen.getByText('other order'));
  expect(screen.getByTestId('paymentDate')).toHaveTextContent('Thursday, 1st May 2031');
  expect(screen.queryByText('Payment date')).toBeNull();
});

const WORDS = 'Keep your points.';
const HTML = `<p>${WORDS}</p>`;
const TABLE = [{ label: 'Points', value: 4 }];

test.each([
  ['a member', { isEnrolled: true }, [TABLE], 'enrolled', '4'],
  ['anybody else', {}, [HTML, TABLE], 'non-enrolled', WORDS],
  ['a member without content', { isEnrolled: true }, [], undefined, undefined],
  ['anybody else without a first paragraph', {}, [TABLE, WORDS], undefined, undefined],
  ['a status that loads', { isFetching: true }, [WORDS], undefined, undefined],
  ['a status that failed', { errorMessage: 'No' }, [WORDS], undefined, undefined],
])('the loyalty block of %s', async (_name, status, content, shownAt, text) => {
  const slices = startSagas();
  slices.dispatch(setFlags({ 'loyalty-program-v2': { enabled: true } }));
  const held = slices.getState();
  const loyalty = {
    ...held.loyalty,
    isHeldOut: false,
    status: { ...held.loyalty.status, ...status },
    changePaymentDate: { content },
  };
  const state = { ...held, loyalty };

  for (const position of ['enrolled', 'non-enrolled'] as const) {
    drawScreen(
      createStore(() => state),
      <LoyaltyChangePaymentDateSection position={position} />,
    );
    const shown = position === shownAt ? await screen.findAllByText(text) : [];
    expect(screen.queryAllByText('Nuvra Rewards')).toHaveLength(shown.length);
  }
});
