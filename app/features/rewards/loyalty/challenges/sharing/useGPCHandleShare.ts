import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import { base64FromImg } from '#/core/helpers/base64Image';
import { getCountryCode, getCurrentLocale } from '#/core/requests/context';
import { toQuery } from '#/core/requests/urlParts';
import { createBranchLink, getPublicSite } from '#/features/service/links/shareLinks';
import { captureException } from '#/platform/measuring/crashReporting';
import { openShareSheet } from '#/platform/system/share';

interface Options {
  gpcId: string;
  /** The team that invites. */
  teamId?: string;
  title?: string;
  message: string;
  subject?: string;
  imageUrl?: string | null;
  /** Otherwise the picture goes without the link. */
  showUrlWithImage?: boolean;
  isInvite?: boolean;
  sharedInviteCallback?: () => void;
}

const FEATURE = 'loyaltyGPCInvite';

const getChallengeLink = ({ gpcId, teamId, isInvite = false }: Options) => {
  const locale = getCurrentLocale() || DEFAULT_LANGUAGE_BY_COUNTRY_CODE[getCountryCode()];
  const query = toQuery([
    ['gpcId', gpcId],
    ...(teamId ? [['teamId', teamId] as const] : []),
    ['invite', isInvite],
  ]);
  return `${getPublicSite()}/${locale}/loyalty-gpc?${query}`;
};

const logFailure = (message: string) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.GPC_INVITE_FAILURE, { message });

const share = async (options: Options) => {
  const { gpcId, teamId, title, message, subject, imageUrl, showUrlWithImage } = options;
  const picture = imageUrl ? await base64FromImg(imageUrl) : undefined;
  const link = await createBranchLink(getChallengeLink(options), FEATURE, [FEATURE]);
  const { success, channel } = await openShareSheet({
    title,
    subject,
    message,
    picture,
    url: showUrlWithImage || !picture ? link : undefined,
  });
  if (!success) {
    logFailure('Dismissed');
    return;
  }
  amplitudeClient.logEventWithProps(analyticsEventNames.GPC_INVITE_SUCCESS, {
    sharedChannel: channel,
    gpcId,
    teamId,
  });
  if (options.isInvite) options.sharedInviteCallback?.();
};

/** Gives what shares a link to a challenge. The consumer isn't told of a share that didn't come about. */
export const useGPCHandleShare = (options: Options) => async () => {
  try {
    await share(options);
  } catch (error) {
    logFailure(String(error));
    captureException(error);
  }
};
