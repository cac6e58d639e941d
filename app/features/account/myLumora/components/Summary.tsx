import { View } from 'react-native';

import { getInboxNotificationsEnabled } from '#/core/featureFlags/selectors';
import { useIsPainted } from '#/core/helpers/useIsPainted';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { InboxNotificationsIcon } from '#/core/icons/InboxNotificationsIcon';
import { LoginSettingsIconBlack } from '#/core/icons/LoginSettingsIconBlack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode, getProfileName } from '#/features/account/consumer/selectors';
import { getCreditLimitToShow } from '#/features/account/creditLimit/selectors';
import { getInboxUnreadCount } from '#/features/account/inbox/selectors';
import { ProfileAvatar } from '#/features/account/profile/components/ProfileAvatar';
import { QuestProfileBadge } from '#/features/rewards/loyalty/quest/QuestProfileBadge';
import { QuestProfileCard } from '#/features/rewards/loyalty/quest/QuestProfileCard';
import { AvailableToSpendInfo } from './AvailableToSpendInfo';
import { HeaderButton } from './HeaderButton';

const Header = () => {
  const hasInbox = useAppSelector(getInboxNotificationsEnabled);
  const hasUnread = useAppSelector(getInboxUnreadCount) > 0;
  return (
    <View style={[s.flx_row, s.aic]}>
      <LMTitleText I18nId="myLumora.header.title" style={s.flx_i} />
      {hasInbox ? (
        <HeaderButton
          label={t('consumer.profileTab.notifications')}
          hasDot={hasUnread}
          onPress={() => NavigationService.navigate('inboxNotifications')}
          testID="notificationsIcon"
        >
          <InboxNotificationsIcon size={20} />
        </HeaderButton>
      ) : null}
      <HeaderButton
        label={t('consumer.profileTab.settings')}
        onPress={() => NavigationService.navigate('profile')}
        testID="profileSettings"
      >
        <LoginSettingsIconBlack size={20} />
      </HeaderButton>
    </View>
  );
};

/** The card brings its own. */
const outOfInset = { marginHorizontal: -sizes.ph3 };

/** Who is logged in, and how much there is to spend. */
export const Summary = () => {
  const firstName = useAppSelector(getProfileName);
  const isPainted = useIsPainted();
  const limit = useAppSelector(getCreditLimitToShow);
  const isBritish = useAppSelector(getCountryCode) === 'GB';
  return (
    <View style={s.pa3}>
      <Header />
      <View style={[s.flx_row, s.aic, s.mt4]}>
        <View style={[s.flx_i, s.mr3]}>
          <LMText I18nId="myLumora.hello" interpolationValues={{ firstName }} style={s.f5} />
          <LMText
            adjustsFontSizeToFit
            numberOfLines={1}
            style={[s.b, { fontSize: 40, lineHeight: 52 }]}
            testID="limitValue"
          >
            {formatMoney(limit)}
          </LMText>
        </View>
        <View>
          <ProfileAvatar />
          <QuestProfileBadge />
        </View>
      </View>
      <AvailableToSpendInfo />
      {isBritish ? (
        <LMText I18nId="myLumora.unregulatedCreditNote" style={[s.f7, s.gray50, s.mt2]} />
      ) : null}
      {isPainted ? (
        <View style={outOfInset}>
          <QuestProfileCard />
        </View>
      ) : null}
    </View>
  );
};
