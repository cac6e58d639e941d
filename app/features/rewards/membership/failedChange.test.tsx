import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { MembershipConfirmation } from './billing/MembershipConfirmation';
import { MembershipCancellation } from './leaving/MembershipCancellation';
import { MembershipManagement } from './screens/MembershipManagement';

const press = (label: string) => {
  const button = screen.queryByText(label);
  if (button) fireEvent.press(button);
};

test.each([
  ['member-approved', MembershipConfirmation, 'Submit application', 'POST confirm-membership'],
  ['member', MembershipCancellation, 'Cancel anyway', 'POST subscription/cancel'],
  ['member-leaving', MembershipManagement, 'Renew', 'POST subscription/resume'],
])('%s can try again once the failure has been looked into', async (name, Page, label, call) => {
  const app = await startApp(name);
  await app.show(<Page />);
  await app.pass(1000);
  app.backEnd.fail(call, '500');
  const release = app.backEnd.hold('GET membership-status');
  press(label);
  await app.settle();
  press(label);
  await app.settle();
  expect(app.backEnd.callsOf(call)).toHaveLength(1);

  release();
  await app.settle();
  press(label);
  await app.settle();
  expect(app.backEnd.callsOf(call)).toHaveLength(2);
});
