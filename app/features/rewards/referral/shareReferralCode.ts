import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { getCurrentLocale } from '#/core/requests/context';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { getStore } from '#/core/state/storeHolder';
import { createBranchLink, getPublicSite } from '#/features/service/links/shareLinks';
import { openShareSheet } from '#/platform/system/share';
import type { ReferralAmounts } from './useReferralAmounts';

const FEATURE = 'f2f';

/** It opens the friend's promotions, which add the code. */
const makeLink = (code: string) => {
  const site = getPublicSite();
  const link = `${site}/${getCurrentLocale() ?? 'en-US'}/promo-wallet?code=${encodeURIComponent(code)}`;
  return createBranchLink(link, FEATURE, [FEATURE], `${site}/refer`);
};

interface Sharing {
  code: string;
  amounts: ReferralAmounts;
  country: CountryCode;
  source: string;
}

export const shareReferralCode = async ({ code, amounts, country, source }: Sharing) => {
  amplitudeClient.logEventWithProps('Referral Page Share Button Clicked', { source });
  const url = await makeLink(code).catch(() => undefined);
  if (!url) {
    getStore().dispatch(showToast({ type: 'FAILURE', content: t('errors.default2') }));
    return;
  }

  const { friendPromo, friendCondition } = amounts;
  const values = { appName: settings.appName, advocateCode: code, friendPromo, friendCondition };
  const title = t('referralToFriend.friendTitle', values);
  const message = t('referralToFriend.message', values);
  const note = country === 'GB' ? ` ${t('referralToFriendV2.unregulatedCreditNotePlain')}` : '';
  try {
    const content = { title, subject: title, message: message + note, url };
    const { success, channel } = await openShareSheet(content);
    if (!success) throw new Error('Dismissed');
    amplitudeClient.logEventWithProps('Referral Share Tray Clicked Success', { channel, source });
  } catch (error) {
    const properties = { error: String(error), source };
    amplitudeClient.logEventWithProps('Referral Share Tray Clicked Failure', properties);
  }
};
