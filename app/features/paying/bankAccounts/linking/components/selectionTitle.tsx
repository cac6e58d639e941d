import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const selectionTitle = (isAlt?: boolean) => () => (
  <LMText
    I18nId={isAlt ? 'bankAccount.accountSelect.header-alt' : 'bankAccount.accountSelect.header'}
    accessibilityRole="header"
    numberOfLines={1}
    style={[s.f5, s.b]}
  />
);
