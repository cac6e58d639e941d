import { Pressable, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { MESSAGE_TYPE_SERVICE } from '../constants';
import { getMessageAge } from '../getMessageAge';
import type { InboxLink, InboxMessage } from '../types';
import { MessageIcon } from './MessageIcon';
import { useMessageTap } from './useMessageTap';

const openSecondLink = ({ url }: InboxLink) => {
  if (url) openLinkingURL({ url, navigationParams: { backTitle: t('tabBar.profile') } });
};

export const MessageRow = ({ message }: { message: InboxMessage }) => {
  const { cta, cta1, title, content, createTime, status, type } = message;
  const tap = useMessageTap(message);
  const look = status === 'UNREAD' ? [s.black, s.b] : s.gray40;

  return (
    <View style={[s.pv3, s.ph3, s.bg_white]}>
      <Pressable
        accessibilityRole={cta?.text ? undefined : 'button'}
        disabled={!!cta?.text}
        onPress={tap}
        style={s.flx_row}
      >
        <MessageIcon message={message} />
        <View style={[s.flx_i, s.ml3]}>
          <View style={[s.flx_row, s.jcsb]}>
            <LMText style={[s.flx_i, s.f6, look]}>{title}</LMText>
            <LMText style={[s.ml2, s.f6, look]}>{getMessageAge(createTime)}</LMText>
          </View>
          <LMText style={[s.mt1, s.f6, look]}>{content}</LMText>
        </View>
      </Pressable>
      <View style={[s.aifs, s.ml3, { paddingLeft: 48 }]}>
        {cta1?.text ? (
          <LMText
            accessibilityRole="link"
            onPress={() => openSecondLink(cta1)}
            style={[s.mt2, s.f6, s.gray40, s.underline]}
          >
            {cta1.text}
          </LMText>
        ) : null}
        {cta?.text ? (
          <LMButton
            semiRounded
            small
            onPress={tap}
            style={s.mt2}
            type={type === MESSAGE_TYPE_SERVICE ? 'primary-dark' : 'transparent-dark'}
          >
            {cta.text}
          </LMButton>
        ) : null}
      </View>
    </View>
  );
};
