import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { requestWriteExternalStorage } from '#/features/service/device/permissionHelpers';
import type { GroupPointChallenge } from '../../types';
import { getGPCHashtag } from '../names';
import { getChallengePointsReward } from '../team';
import { useGPCHandleShare } from './useGPCHandleShare';

const PERMISSION = 'loyaltyV2.gpc.share.permission';

const askForStorage = () =>
  requestWriteExternalStorage({
    title: t(`${PERMISSION}.title`),
    message: t(`${PERMISSION}.message`),
    buttonPositive: t(`${PERMISSION}.buttonPositive`),
    buttonNegative: t(`${PERMISSION}.buttonNegative`),
  });

/** Shares the picture of a won challenge. */
export const useGPCShareSuccess = (challenge: GroupPointChallenge, screenContext?: string) => {
  const [isFetching, setIsFetching] = useState(false);
  const [showSettingsLink, setShowSettingsLink] = useState(false);
  const share = useGPCHandleShare({
    gpcId: challenge.uuid,
    teamId: challenge.teamCurrentStatus?.teamUuid,
    imageUrl: challenge.shareSuccessGraphic,
    message: t('loyaltyV2.gpc.share.message', {
      points: getChallengePointsReward(challenge),
      hashtag: getGPCHashtag(settings.appName),
    }),
  });

  const handleShareSuccess = async () => {
    setIsFetching(true);
    amplitudeClient.logEventWithProps('Loyalty - Group Point Challenge share - Pressed', {
      screenContext,
      challengeId: challenge.uuid,
    });
    const answer = await askForStorage();
    setIsFetching(false);
    if (answer === 'denied') return;
    setShowSettingsLink(answer === 'never_ask_again');
    if (answer !== 'never_ask_again') void share();
  };
  return { handleShareSuccess, showSettingsLink, setShowSettingsLink, isFetching };
};
