import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const SheetWords = ({ titleId, textId }: { titleId: string; textId: string }) => (
  <>
    <LMText accessibilityRole="header" I18nId={titleId} style={[s.f3, s.b]} />
    <LMText I18nId={textId} style={[s.f5, s.mt2, s.mb4]} />
  </>
);
