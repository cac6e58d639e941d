import { amplitudeClient } from '#/core/analytics/facade';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch } from '#/core/state/hooks';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { recordError } from '#/platform/measuring/crashLog';
import { requestPushPermission } from '#/platform/services/pushMessaging';

const log = (step: string) => amplitudeClient.logEvent(`Registration - Notification - ${step}`);

/** The two answers of both generations of the prompt. */
export const usePushPrompt = () => {
  const dispatch = useAppDispatch();
  const goOn = useAnswerOnce(() => dispatch(postAuthNext()));
  const skip = useAnswerOnce(() => {
    log('Skipped');
    goOn();
  });
  const [allow] = useActOnce(async () => {
    log('Enabled');
    try {
      const status = await requestPushPermission();
      log(status > 0 ? 'On' : 'Off');
      goOn();
    } catch (error) {
      // The prompt stays, and can be skipped.
      recordError(error);
    }
  });
  return { allow: () => allow(), skip };
};
