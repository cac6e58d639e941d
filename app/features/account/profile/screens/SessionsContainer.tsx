import { Fragment } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import { isAndroid } from '#/core/helpers/platform';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { logoutConsumerSession } from '#/features/account/consumer/actions';
import { getSessions } from '#/features/account/consumer/selectors';
import type { ConsumerSession } from '#/features/account/consumer/types';

/** Milliseconds after a login in which it counts as in use. */
const ACTIVE_TIME = 3_600_000;

/** A link that leaves them less than half the row goes under them. */
const details: ViewStyle = { flexBasis: '50%', flexGrow: 1, flexShrink: 1 };

const Session = ({ session }: { session: ConsumerSession }) => {
  const dispatch = useAppDispatch();
  const { id, type, device, location, browser, lastLoginAt } = session;
  const isActive = dateFormatter.activeNow(lastLoginAt, ACTIVE_TIME);
  return (
    <View style={[s.flx_row, s.flx_wrap, s.aic, s.pv3]}>
      <View style={[details, s.mr3]}>
        <LMText style={[s.f5, s.b]}>{device}</LMText>
        {location ? <LMText style={s.f6}>{location}</LMText> : null}
        <LMText style={s.f6}>
          {`${browser} `}
          <LMText style={[s.f6, isActive && s.secondary]}>
            {isActive
              ? t('consumer.settings.session.active')
              : dateFormatter.formatAsRelativeTime(lastLoginAt)}
          </LMText>
        </LMText>
      </View>
      <LMBlueLink
        I18nId="consumer.settings.session.logout"
        accessibilityHint={device}
        accessibilityRole="button"
        onPress={() => dispatch(logoutConsumerSession(type, id))}
      />
    </View>
  );
};

const contentStyle = [s.ph3, s.pb5, isAndroid && { paddingTop: 26 }];

/** Where the consumer chose to stay logged in. */
export const SessionsContainer = () => {
  const sessions = useAppSelector(getSessions);
  if (!sessions.length) return <View style={[s.flx_i, s.bg_white]} />;
  return (
    <ScrollView style={[s.flx_i, s.bg_white]} contentContainerStyle={contentStyle}>
      <LMTitleText I18nId="consumer.settings.session.header" />
      <LMText I18nId="consumer.settings.session.manageBrowsers" style={[s.f5, s.mv3]} />
      {sessions.map(session => (
        <Fragment key={`${session.type}/${session.id}`}>
          <LineSeparator />
          <Session session={session} />
        </Fragment>
      ))}
    </ScrollView>
  );
};
