import { useRef } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { GO_BACK } from '#/core/navigation/actions';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useOnLeave } from '#/core/navigation/useOnLeave';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { action } from '#/core/state/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { recordError } from '#/platform/measuring/crashLog';
import { isCardScanSupported, scanCard } from '#/platform/paying/cardScanner';
import { CARD_SCAN_REQUEST } from '../actions';
import type { ScanFlow } from './cardFace';

/** What both scan screens do: scan and give way to a fresh result, or tell the waiting flow that they were left. */
export const useScan = (
  navigation: ScreenProps['navigation'],
  flow: ScanFlow,
  { tellsOfNoScanner }: { tellsOfNoScanner: boolean },
) => {
  const dispatch = useAppDispatch();
  const hasMovedOn = useRef(false);
  const hasLeft = useOnLeave(navigation, () => {
    if (!hasMovedOn.current) dispatch(action(GO_BACK, {}));
  });

  const showResult = (params: ScanFlow & { failed?: boolean }) => {
    hasMovedOn.current = true;
    NavigationService.replace('cardScanResult', params);
  };

  const [scan] = useActOnce(async () => {
    amplitudeClient.logEvent('Scan Payment Clicked');
    try {
      const scanned = (await isCardScanSupported()) ? await scanCard() : null;
      if (hasLeft()) return;
      if (scanned?.action === 'scanned') {
        const { isCardProvision, isCompleteCardAdd, isPayNow, traceId } = flow;
        const payload = scanned.payload ?? {};
        dispatch(
          action(CARD_SCAN_REQUEST, {
            payload,
            isCardProvision,
            isCompleteCardAdd,
            isPayNow,
            traceId,
          }),
        );
        showResult(flow);
      } else if (!scanned && tellsOfNoScanner) {
        showResult({ ...flow, failed: true });
      }
    } catch (error) {
      recordError(error);
    }
  });

  return { scan, hasLeft };
};
