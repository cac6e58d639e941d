import { GO_BACK } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { put, takeAnybodys } from '#/core/state/effects';
import { outOfTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS } from '#/features/comingIn/auth/actions';
import { COMPLETE_CARD_ADD_SCAN_DONE, COMPLETE_CARD_ADD_SCAN_FINISHED } from '../actions';
import type { TokenizeParams } from '../types';

interface Scan {
  traceId: string;
  card: TokenizeParams;
  isPayNow?: boolean;
}

function* askForScan(scan: Scan): Saga<boolean> {
  NavigationService.navigate('cardScan', {
    ...scan,
    isCompleteCardAdd: true,
    logParams: { currentScreen: 'Add Payment Method', triggerContext: 'Add payment method press' },
  });
  const { type } = yield* takeAnybodys([COMPLETE_CARD_ADD_SCAN_DONE, GO_BACK, ...SESSION_ENDS]);
  yield* put(action(COMPLETE_CARD_ADD_SCAN_FINISHED));
  return type === COMPLETE_CARD_ADD_SCAN_DONE;
}

/** True once the card was scanned and matched, false when the consumer left the scan or was signed out. */
export const haveCardScanned = (scan: Scan) => outOfTurn(askForScan(scan));
