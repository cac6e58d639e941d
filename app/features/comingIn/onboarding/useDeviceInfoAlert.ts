import { useRef } from 'react';

import { getUniqueId } from '#/core/config/deviceFacts';
import { getConsumerId } from '#/core/requests/context';
import { recordError } from '#/platform/measuring/crashLog';
import { type AlertButton, showAlert } from '#/platform/system/alert';
import { copyText } from '#/platform/system/clipboard';

const HIDDEN_TAPS = 10;

/** For the logo: after ten taps, the next one shows the ids that support asks for. */
export const useDeviceInfoAlert = (moreButtons: AlertButton[] = []) => {
  const tapCount = useRef(0);
  const isShown = useRef(false);

  const getCopyButton = (text: string, value: string): AlertButton => ({
    text,
    onPress: () => {
      isShown.current = false;
      copyText(value).catch(recordError);
    },
  });

  return () => {
    if (tapCount.current < HIDDEN_TAPS || isShown.current) {
      tapCount.current += 1;
      return;
    }
    isShown.current = true;
    const consumerId = getConsumerId() ?? '';
    const deviceId = getUniqueId();
    showAlert(
      'Account/Device Info',
      `Consumer UUID: ${consumerId}\nDevice ID: ${deviceId}`,
      [
        getCopyButton('Copy Consumer UUID', consumerId),
        getCopyButton('Copy Device ID', deviceId),
        ...moreButtons,
      ],
      { cancelable: false },
    );
  };
};
