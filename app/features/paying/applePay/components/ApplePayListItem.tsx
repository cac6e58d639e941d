/*
 * Draws the wallet's compact row; the caller's props are spread first, so they can't replace its
 * logo, name, label or test ID.
 */
import { t } from '#/core/i18n/I18n';
import { ApplePayIcon } from '#/core/icons/ApplePayIcon';
import {
  CompactMethodRow,
  type CompactMethodRowProps,
} from '#/core/sharedComponents/rows/CompactMethodRow';

export const ApplePayListItem = (props: CompactMethodRowProps) => (
  <CompactMethodRow
    {...props}
    logo={<ApplePayIcon />}
    name={t('cards.applePayListItem.applePay')}
    preferredLabel={t('cards.applePayListItem.preferredLabel')}
    testID="applePayListItem"
  />
);
