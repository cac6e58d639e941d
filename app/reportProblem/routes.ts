/*
 * Lists the routes of the problem report, all of them with the cardWithHeader preset.
 */
import { cardWithHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

/**
 * The keys are navigation names: MerchantContact, for one, opens nonReceiptReason by this string.
 */
export const reportProblemRoutes = {
  selectReason: unbuilt(cardWithHeader),
  merchantContact: unbuilt(cardWithHeader),
  nonReceiptReason: unbuilt(cardWithHeader),
  chooseAmount: unbuilt(cardWithHeader),
  uploadContainer: unbuilt(cardWithHeader),
  describeProblem: unbuilt(cardWithHeader),
  reportResult: unbuilt(cardWithHeader),
  reportFailure: unbuilt(cardWithHeader),
  disputeDetails: unbuilt(cardWithHeader),
  disputeResult: unbuilt(cardWithHeader),
  rejectReason: unbuilt(cardWithHeader),
};
