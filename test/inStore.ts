import { getToasts } from '#/core/sharedComponents/toast/selectors';
import { loadLumoraCardTab } from '#/features/inStore/lumoraCard/actions';
import { initiateGetPreApprovalSummaryFlow } from '#/features/inStore/preApprovals/actions';
import { deviceActions } from '#/features/service/device/actions';
import * as walletSheets from '#/platform/paying/walletSheets.web';
import { type RunningApp, startApp } from './startApp';

export const CURRENT = 'GET consumers/pre-approvals';
export const SUMMARY = 'POST consumers/pre-approval-summary';
export const VAULT = 'POST card-vault/tokenise';
export const CREATE = 'POST consumers/pre-approvals/*';
export const CANCEL = 'POST consumers/pre-approvals/*/cancelled';

type Flags = Record<string, boolean | object>;

/** With the service card in the phone's wallet, whose sheet is a spy. */
export const startWithCard = async (name = 'till', flags: Flags = {}) => {
  const showWallet = jest.spyOn(walletSheets, 'showWallet').mockReset().mockResolvedValue();
  const app = await startApp(name, { flags: { 'lumora-card': true, ...flags } });
  await app.send(loadLumoraCardTab());
  return { ...app, showWallet };
};

export const FOREGROUND = { type: deviceActions.APP_DID_ENTER_FOREGROUND };
const ONLINE = { type: deviceActions.CONNECTION_STATUS_CHANGE, state: { isConnected: true } };

/** Past the prefetch of the log-in. */
export const startAtRest = async (...args: Parameters<typeof startWithCard>) => {
  const app = await startWithCard(...args);
  await app.send(ONLINE);
  await app.pass(30_000);
  app.backEnd.calls.length = 0;
  return app;
};

export const startWithSummary = async (name?: string, flags?: Flags) => {
  const app = await startWithCard(name, flags);
  await app.send(initiateGetPreApprovalSummaryFlow());
  return app;
};

export const toastsOf = (app: RunningApp) => getToasts(app.getState());
