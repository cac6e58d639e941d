import { cardWithHeader, cardWithoutWayBack } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const reportProblemRoutes = {
  selectReason: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/SingleUseCardReason').then(file => file.SelectReason),
    ),
  ),
  merchantContact: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/MerchantContact').then(file => file.MerchantContact),
    ),
  ),
  nonReceiptReason: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/NonReceiptReason').then(file => file.NonReceiptReason),
    ),
  ),
  chooseAmount: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/ChooseAmount').then(file => file.ChooseAmount),
    ),
  ),
  uploadContainer: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/UploadContainer').then(file => file.UploadContainer),
    ),
  ),
  describeProblem: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/DescribeProblem').then(file => file.DescribeProblem),
    ),
  ),
  reportResult: closedToLinks(
    mainRoute(cardWithoutWayBack, () =>
      import('./screens/ReportResult').then(file => file.ReportResult),
    ),
  ),
  reportFailure: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/ReportFailure').then(file => file.ReportFailure),
    ),
  ),
  disputeDetails: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/DisputeDetailsContainer').then(file => file.DisputeDetailsContainer),
    ),
  ),
  disputeResult: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/DisputeResult').then(file => file.DisputeResult),
    ),
  ),
  rejectReason: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/RejectReason').then(file => file.RejectReason),
    ),
  ),
};
