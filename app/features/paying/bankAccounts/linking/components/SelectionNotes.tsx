import type { ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LinkIcon } from '#/core/icons/LinkIcon';
import { WarningIcon } from '#/core/icons/WarningIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import {
  getBankAccountSelectInvalidAccounts,
  getBankAccountSelectValidLinkedOtherAccounts,
  getBankAccountSelectValidLinkedSelfAccounts,
} from '../../selectors';
import { useWording } from '../../useWording';

const ICON_SIZE = 12;

const Note = ({ icon, text }: { icon?: ReactNode; text: string }) => (
  <View style={[s.flx_row, s.mb2]}>
    {icon ? <View style={[s.mt1, s.mr2]}>{icon}</View> : null}
    <LMText style={[s.flx_i, s.f7, s.gray40]}>{text}</LMText>
  </View>
);

/** Why some of the bank's accounts can't be chosen. */
export const SelectionNotes = () => {
  const wording = useWording();
  const own = useAppSelector(getBankAccountSelectValidLinkedSelfAccounts);
  const others = useAppSelector(getBankAccountSelectValidLinkedOtherAccounts);
  const invalid = useAppSelector(getBankAccountSelectInvalidAccounts);
  return (
    <View style={s.mt3}>
      {own?.length ? (
        <Note
          icon={<LinkIcon size={ICON_SIZE} />}
          text={t(wording('bankAccount.accountSelect.linkedSelfAccounts'))}
        />
      ) : null}
      {others?.length ? (
        <Note
          icon={<WarningIcon size={ICON_SIZE} color={palette.gray50} />}
          text={t(wording('bankAccount.accountSelect.linkedOtherAccounts'))}
        />
      ) : null}
      {invalid?.length ? (
        <Note text={t('bankAccount.accountSelect.invalidAccounts', { count: invalid.length })} />
      ) : null}
    </View>
  );
};
