import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { answerEveryCall } from '#/test/hosts';
import { mobileApiProxyClient } from './clients/mobileApiProxyClient';
import { toggleKestroInAppDebug } from './debugMode';
import { KestroDebugUI } from './KestroDebugUI';

test('a scenario picked in the panel answers its call', async () => {
  const { fetch } = answerEveryCall();
  render(<KestroDebugUI />);
  expect(screen.toJSON()).toBeNull();

  await act(async () => toggleKestroInAppDebug());
  fireEvent.press(await screen.findByText('Get Loyalty Tier Info'));
  fireEvent.press(screen.getByText('Error Response - Unauthorized'));

  await expect(mobileApiProxyClient.getLoyaltyTierInfo()).rejects.toMatchObject({
    scenario: { response: { status: 401 } },
  });
  expect(fetch).not.toHaveBeenCalled();
  act(toggleKestroInAppDebug);
});
