/*
 * Draws one comment of a dispute as a box with its author, its date and time, its text and links
 * to its attachments. The attachments arrive for the whole dispute, so the box picks out its own
 * by commentId. A link opens in the external browser.
 */
import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { DisputeRecord } from '#/features/paying/orders/answers';
import { openLinkingURL } from '#/features/service/links/openUrl';

interface Props {
  comment: NonNullable<DisputeRecord['comments']>[number];
  /** Of the whole dispute. */
  attachments: DisputeRecord['attachments'];
  merchantName: string;
}

const { FORMAT_TYPE, formatWithI18n } = dateFormatter;

/**
 * Any identity but MERCHANT and ADMIN is signed as the reader's own, so 'BUYER' gives "You".
 */
const nameOf = (identity: string, merchantName: string) => {
  if (identity === 'MERCHANT') return merchantName;
  return identity === 'ADMIN' ? settings.appName : t('orders.reportProblem.you');
};

/**
 * Links are numbered after the filter, so each box starts at 1. With commentIds 0, 2, 9, 2, the
 * comment with id 2 shows attachments 1 and 2, though they stand second and fourth in the dispute.
 * Without attachments no links are drawn.
 */
export const DisputeComment = ({ comment, attachments, merchantName }: Props) => (
  <View style={[s.ba, s.b__gray80, s.br3, s.pa3, s.mb2]} testID="disputeComment">
    <View style={[s.flx_row, s.aic, s.mb2]}>
      <LMText style={[s.flx_i, s.f6, s.b, s.mr2]}>{nameOf(comment.identity, merchantName)}</LMText>
      <LMText style={[s.f7, s.gray40]}>
        {[FORMAT_TYPE.NUMERIC, FORMAT_TYPE.TIME]
          .map(kind => formatWithI18n(comment.createdAt, kind))
          .join(' ')}
      </LMText>
    </View>
    <LMText style={s.f6}>{comment.content}</LMText>
    {attachments
      ?.filter(({ commentId }) => commentId === comment.id)
      .map(({ id, evidenceLink }, index) => (
        <View key={id} style={[s.asfs, s.mt3]}>
          <LMBlueLink
            onPress={() => openLinkingURL({ url: evidenceLink, forceExternalBrowser: true })}
          >
            {t('orders.reportProblem.paperclip', { index: index + 1 })}
          </LMBlueLink>
        </View>
      ))}
  </View>
);
