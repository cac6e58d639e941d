import type { CreditLimitAnswer } from '#/features/account/creditLimit/types';
import type {
  ApplePayEncryptedData,
  GooglePayEncryptedData,
  LumoraCardRecord,
  ProvisionScanAnswer,
  SamsungPayEncryptedData,
} from '#/features/inStore/lumoraCard/types';
import type {
  PreApprovalRecord,
  PreApprovalSummaryAnswer,
} from '#/features/inStore/preApprovals/types';
import type { ShieldHeaders } from '../shieldHelper';
import { path } from '../urlParts';
import { core, get, post } from './call';
import type { Id } from './call';

const toBase64 = (bytes: ArrayLike<number>) =>
  btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

/** The service's own card, and the pre-approvals with which it pays in store. */
export const lumoraCardEndpoints = {
  doGetLumoraCardRequest: core(() => get<LumoraCardRecord>('consumers/pos-card')),
  doCreateLumoraCardRequest: core((cardPolicyAgree: boolean, isAnywhereCard?: boolean) =>
    post<LumoraCardRecord>('consumers/pos-card', {
      cardPolicyAgree,
      cardType: isAnywhereCard ? 'ANYWHERE' : 'IN_STORE',
    }),
  ),
  doInitiateIDVerificationRequest: core(() => post('consumers/pos-card/code')),
  doVerifyLumoraCardSMSCodeRequest: core((code: string) =>
    post('consumers/pos-card/verify', { code }),
  ),
  doCardProvisionScanRequest: core((shieldHeaders?: ShieldHeaders | null) =>
    post<ProvisionScanAnswer>('consumers/pos-card/card-provision', undefined, { shieldHeaders }),
  ),
  doGetLumoraCardApplePayData: core((walletRequest: object) =>
    post<ApplePayEncryptedData | null>('consumers/pos-card/applepay', walletRequest),
  ),
  doGetLumoraCardGooglePayData: core(
    ({ stableHardwareId, walletId }: { stableHardwareId: string; walletId: string }) =>
      post<GooglePayEncryptedData | null>('consumers/pos-card/googlepay', {
        deviceId: stableHardwareId,
        walletAccountId: walletId,
      }),
  ),
  doGetLumoraCardSamsungPayData: core(
    ({ deviceId, walletUserId }: { deviceId: string; walletUserId: string }) =>
      post<SamsungPayEncryptedData | null>('consumers/pos-card/samsungpay', {
        deviceId,
        walletUserId,
      }),
  ),
  doGetPINTokenRequest: core(() => post<{ pinToken: string }>('consumers/pos-card/pin')),
  doPostEncryptedPinRequest: core((encryptedPin: string) =>
    post('consumers/pos-card/set-pin', { encryptedPin }),
  ),
  doGetServerPublicKey: core(() =>
    get<{ publicKey: string }>('consumers/pos-card/pin/encryption-key'),
  ),
  doPostSetPin: core((payload: string, userToken: string) =>
    post(
      'consumers/pos-card/set-pin',
      { payload },
      { headers: { 'x-user-token': userToken }, timeout: 'wholeAnswer' },
    ),
  ),
  doPostAppPublicKey: core((publicKey: ArrayLike<number>) =>
    post('consumers/pos-card/public-key', { base64EncodedPublicKey: toBase64(publicKey) }),
  ),

  doGetCurrentPreApprovalRequest: core(() =>
    get<PreApprovalRecord[]>('consumers/pre-approvals?limit=1'),
  ),
  doPreApprovalConfigurationRequest: core(() => get('consumers/pre-approvals/configuration')),
  doCreatePreApprovalSummaryRequest: core(
    (threatmetrixSessionId: string | null | undefined, merchantId?: Id) =>
      post<PreApprovalSummaryAnswer>(
        'consumers/pre-approval-summary',
        { merchantId, orderChannel: 'POS_CARD' },
        { headers: { 'X-TM-Profiling-Session-Id': threatmetrixSessionId } },
      ),
  ),
  doCreatePreApprovalRequest: core(
    (
      threatmetrixSessionId: string | null | undefined,
      summaryId: Id,
      seonDeviceInfo?: string | null,
      shieldHeaders?: ShieldHeaders | null,
    ) =>
      post<PreApprovalRecord>(
        path`consumers/pre-approvals/${summaryId}`,
        { orderChannel: 'POS_CARD' },
        {
          headers: {
            'X-TM-Profiling-Session-Id': threatmetrixSessionId,
            'X-SEON-Device-Info': seonDeviceInfo,
          },
          shieldHeaders,
        },
      ),
  ),
  doCancelPreApprovalRequest: core((preApprovalId: Id, shieldHeaders?: ShieldHeaders | null) =>
    post(path`consumers/pre-approvals/${preApprovalId}/cancelled`, undefined, { shieldHeaders }),
  ),
  doGetCreditLimit: core(() => get<CreditLimitAnswer>('consumers/limit')),
};
