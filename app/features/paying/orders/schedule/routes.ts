/*
 * Maps the names of the schedule's sheets to their screens. Every entry is wrapped in
 * closedToLinks and loads its screen through a dynamic import, taking the named export from the
 * module. The keys are the names the navigator goes by, so renaming one means changing whatever
 * opens that sheet.
 */
import { animatedSheet, sheet, timedSheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const orderScheduleRoutes = {
  PCLPaymentScheduleDetails: closedToLinks(
    mainRoute(timedSheet, () =>
      import('./sheets/PCLPaymentScheduleDetails').then(file => file.PCLPaymentScheduleDetails),
    ),
  ),
  PBIPaymentScheduleDetails: closedToLinks(
    mainRoute(timedSheet, () =>
      import('./sheets/PBIPaymentScheduleDetails').then(file => file.PBIPaymentScheduleDetails),
    ),
  ),
  selvoOrderBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/SelvoOrderBottomSheet').then(file => file.SelvoOrderBottomSheet),
    ),
  ),
  pushedOrderBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/PushedOrderBottomSheet').then(file => file.PushedOrderBottomSheet),
    ),
  ),
  orderAmountPendingBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./sheets/OrderAmountPendingBottomSheet').then(
        file => file.OrderAmountPendingBottomSheet,
      ),
    ),
  ),
};
