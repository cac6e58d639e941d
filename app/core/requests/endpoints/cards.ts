import type { ExchangeAnswer, PaymentRoutingAnswer } from '#/features/paying/applePay/types';
import type {
  CardAdditionStart,
  CardConfigurationEntry,
  CardRecord,
  CardReportAnswer,
  ReportableCardsAnswer,
  ScanCheckAnswer,
  ThreeDSChallenge,
  TokeniseCardResult,
} from '#/features/paying/cards/types';
import type { TindlePayAnswer } from '#/features/paying/tindlePay/types';
import { LOCAL_RINDALE_ENDPOINT, buildRindaleUrl, endpointBaseRindale } from '../servers';
import type { ShieldHeaders } from '../shieldHelper';
import { isMarkup, readText } from '../transport';
import { path } from '../urlParts';
import { core, del, get, getList, post, put, send } from './call';
import type { Id } from './call';

/** Wallet tokens of the service's own card and of prepaid cards can't pay. */
const REFUSED_CARD_TYPES = ['LUMORA', 'PREPAID'];

const readExchange = async (response: Response): Promise<unknown> => {
  const { ok, status } = response;
  const text = await readText(response);
  let json: { data?: { card_type?: string } } | null;
  try {
    json = JSON.parse(text);
  } catch {
    return ok && !isMarkup(text) ? {} : Promise.reject({ error: status, json: {} });
  }
  const isRefused = REFUSED_CARD_TYPES.includes(json?.data?.card_type ?? '');
  return ok && !isRefused ? json : Promise.reject({ error: status, json });
};

/** Payment cards and the two wallet-style methods. */
export const cardEndpoints = {
  doListCardsRequest: core(() => getList<CardRecord[]>('consumers/cards')),
  doGetPreferredCard: core(() => get<CardRecord>('consumers/cards/preferred')),
  doUpdatePreferredCard: core((cardToken: string) =>
    post<CardRecord>(path`consumers/cards/${cardToken}/preferred`),
  ),
  doDeleteCard: core((cardToken: string) => del(path`consumers/cards/${cardToken}`)),
  doFetchCardConfiguration: core(() =>
    getList<CardConfigurationEntry[]>('consumers/card-configuration'),
  ),

  doStartSchemeCardAddition: core(() => post<CardAdditionStart>('consumers/cards/start')),
  /** Goes, without a token, to the address that a start or init call handed out. */
  doTokenizeCardRequest: (url: string, traceId: string, card: object) =>
    send(
      post<TokeniseCardResult | null>(
        endpointBaseRindale() === LOCAL_RINDALE_ENDPOINT ? buildRindaleUrl('tokenize') : url,
        {
          traceId,
          ...card,
        },
      ),
    ),
  doCompleteSchemeCardAddition: core(
    (
      traceId: string,
      preferred?: boolean,
      usedOCR?: boolean,
      shieldHeaders?: ShieldHeaders | null,
    ) =>
      post<CardRecord>(
        'consumers/cards/complete',
        { traceId, preferred, usedOCR },
        { shieldHeaders },
      ),
  ),
  do3DSAuthInit: core((traceId: string, saveCard: boolean, workflow: string) =>
    post<ThreeDSChallenge>('consumers/threeDS/initiate', { traceId, saveCard, workflow }),
  ),
  do3DSAuthFinalise: core((traceId: string, threeDSId: Id | undefined, workflow: string) =>
    post('consumers/threeDS/finalise', { traceId, threeDSId, workflow }),
  ),
  doCardScanCheckRequest: core((scan: object) =>
    post<ScanCheckAnswer | null>('consumers/card-scan/check', scan),
  ),
  doListReportCards: core(() => get<ReportableCardsAnswer>('consumers/cards/canceled/report')),
  doConfirmReportCard: core((sardoTokenList: readonly string[], allCardsFlag: boolean) =>
    post<CardReportAnswer>('consumers/cards/canceled/confirm', { sardoTokenList, allCardsFlag }),
  ),

  doFetchApplePayPaymentRouting: core((merchantId: string) =>
    get<PaymentRoutingAnswer | null>(path`consumers/payment-routing?merchantId=${merchantId}`),
  ),
  /** Takes the access token alone: the address comes from the routing answer. */
  doExchangeAppleTokenForPaymentToken:
    (accessToken?: string | null) =>
    (
      user_id: string,
      transaction_reference: object,
      source: object,
      payment_routing_key: string,
      url: string,
    ) =>
      send(
        post<ExchangeAnswer | null>(
          url,
          { user_id, transaction_reference, source, payment_routing_key },
          { readAnswer: readExchange },
        ),
        accessToken,
      ),
  doChangePreferredPaymentMethodAsApplePay: core(() => post('consumers/applepay/preferred')),
  getConsumerTindlePayment: core(() =>
    get<Partial<TindlePayAnswer> | null>('consumers/tindle/payment-method'),
  ),
  changePreferredPaymentMethodToTindlePay: core(() => put('consumers/tindle/preferred')),
  doDeleteTindlePay: core(() => del('consumers/tindle/payment-method')),
};
