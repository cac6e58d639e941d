import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  headlineId: string;
  loading?: boolean;
}

export const ConsentIntro = ({ headlineId, loading }: Props) => (
  <>
    <LMText
      accessibilityRole="header"
      I18nId={headlineId}
      loading={loading}
      style={[s.b, s.f3]}
      testID={headlineId.replace(/\.main$/, '')}
    />
    <LMText
      I18nId="creditCheck.optIn.body.main"
      loading={loading}
      style={[s.f5, s.mt2]}
      testID="creditCheck.optIn.body"
    />
  </>
);
