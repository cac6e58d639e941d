import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { Ticket } from '#/platform/services/helpDesk.types';
import { showTicket } from '../actions';

const { FORMAT_TYPE, formatWithI18n } = dateFormatter;

const formatDay = (seconds: number) => {
  const date = new Date(seconds * 1000);
  const isThisYear = date.getFullYear() === new Date().getFullYear();
  return formatWithI18n(date, isThisYear ? FORMAT_TYPE.SHORT_NO_YEAR : FORMAT_TYPE.SHORT);
};

interface Props {
  ticket: Ticket;
  isRead: boolean;
}

export const TicketRow = memo(function TicketRow({ ticket, isRead }: Props) {
  const dispatch = useAppDispatch();

  const open = () => {
    dispatch(showTicket(ticket.id));
    amplitudeClient.logEvent('Clicked History Dialog');
  };

  return (
    <TouchableOpacity accessibilityRole="button" onPress={open} style={[s.flx_row, s.pv3]}>
      <View style={[s.aic, s.jcc, styles.circle]}>
        <LumoraIcon style={styles.mark} />
      </View>
      <View style={[s.flx_i, s.ml3]}>
        <View style={[s.flx_row, s.aic]}>
          {isRead ? null : (
            <View style={[s.bg_primary, s.br3, s.ph2, s.mr2]}>
              <LMText I18nId="helpSupport.new" style={[s.f7, s.b]} />
            </View>
          )}
          <LMText numberOfLines={1} style={[s.flx_i, s.b]}>
            {[...ticket.commentingAgents, t('helpSupport.me')].join(', ')}
          </LMText>
          <LMText style={[s.f7, s.gray40, s.ml2]}>{formatDay(ticket.updateAt)}</LMText>
        </View>
        <LMText numberOfLines={1} style={[s.f6, s.mv1]}>
          {ticket.lastComment}
        </LMText>
        <LMText style={[s.f7, s.gray40]}>{`${t('helpSupport.ticket')} ${ticket.status}`}</LMText>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  circle: { width: 44, height: 44, borderRadius: 22, backgroundColor: palette.gray94 },
  mark: { width: 22 },
});
