import { useRef } from 'react';

import { getUniqueId } from '#/core/config/deviceFacts';
import { getConsumerId } from '#/core/requests/context';
import { recordError } from '#/platform/measuring/crashLog';
import { showAlert } from '#/platform/system/alert';
import { copyText } from '#/platform/system/clipboard';

const SILENT_TAPS = 10;

/** Many taps on the logo show the ids that support asks for. */
export const useLogoTaps = () => {
  const taps = useRef(0);
  const isAlertOpen = useRef(false);

  const copyButton = (text: string, id: string) => ({
    text,
    onPress: () => {
      isAlertOpen.current = false;
      copyText(id).catch(recordError);
    },
  });

  return () => {
    taps.current += 1;
    if (taps.current <= SILENT_TAPS || isAlertOpen.current) return;
    isAlertOpen.current = true;
    const consumerId = getConsumerId();
    const deviceId = getUniqueId();
    showAlert(
      'Account/Device Info',
      `Consumer UUID: ${consumerId}\nDevice ID: ${deviceId}`,
      [copyButton('Copy Consumer UUID', consumerId), copyButton('Copy Device ID', deviceId)],
      { cancelable: false },
    );
  };
};
