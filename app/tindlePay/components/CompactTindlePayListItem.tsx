/*
 * Fills the shared compact row with Tindle Pay's logo, name and labels. These come after the
 * caller's props and so win over them; the tag becomes the detail.
 */
import { t } from '../../i18n/I18n';
import { TindlePayIcon } from '../../icons/TindlePayIcon';
import {
  CompactMethodRow,
  type CompactMethodRowProps,
} from '../../sharedComponents/rows/CompactMethodRow';

interface Props extends CompactMethodRowProps {
  tindleTag?: string;
}

export const CompactTindlePayListItem = ({ tindleTag, ...rest }: Props) => (
  <CompactMethodRow
    {...rest}
    logo={<TindlePayIcon />}
    name={t('cards.tindlePayListItem.tindlePay')}
    detail={tindleTag}
    preferredLabel={t('cards.tindlePayListItem.preferredLabel')}
    testID="tindlePayListItem"
  />
);
