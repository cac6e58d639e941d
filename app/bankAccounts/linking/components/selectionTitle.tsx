/*
 * Makes a title renderer for the account selection: the outer call picks the wording, the inner
 * one renders it.
 */
import { LMText } from '../../../sharedComponents/text/LMText';
import { s } from '../../../styles/tachyons';

export const selectionTitle = (isAlt?: boolean) => () => (
  <LMText
    I18nId={isAlt ? 'bankAccount.accountSelect.header-alt' : 'bankAccount.accountSelect.header'}
    accessibilityRole="header"
    numberOfLines={1}
    style={[s.f5, s.b]}
  />
);
