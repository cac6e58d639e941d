import { t } from '#/core/i18n/I18n';
import { TindlePayIcon } from '#/core/icons/TindlePayIcon';
import {
  CompactMethodRow,
  type CompactMethodRowProps,
} from '#/core/sharedComponents/rows/CompactMethodRow';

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
