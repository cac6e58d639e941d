import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const SectionTitle = ({ I18nId }: { I18nId: string }) => (
  <LMText accessibilityRole="header" I18nId={I18nId} style={[s.f5, s.b, s.mt4]} />
);
