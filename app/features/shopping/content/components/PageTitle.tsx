import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** In the header, which is empty until the page has arrived. */
export const PageTitle = ({ children }: { children: string }) =>
  children ? (
    <LMText accessibilityRole="header" numberOfLines={1} style={[s.f6, s.gray40, s.ml3]}>
      {children}
    </LMText>
  ) : null;
