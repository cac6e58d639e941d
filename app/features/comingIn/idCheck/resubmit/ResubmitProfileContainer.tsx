import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { s } from '#/core/styles/tachyons';
import { OlderProfileFields } from './OlderProfileFields';
import { UnderHeader } from './UnderHeader';
import { useProfileDetails } from './useProfileDetails';

export const ResubmitProfileContainer = () => {
  const form = useProfileDetails();
  const submit = () => form.submit();
  return (
    <UnderHeader>
      <LMOnboardingContainer
        header={t('idCheck.resubmitProfile.header')}
        style={[pageMargins, s.pt3]}
      >
        <OlderProfileFields form={form} autoFocus onSubmit={submit} />
        <LMButton
          semiRounded
          I18nId="idCheck.resubmitProfile.button"
          onPress={submit}
          style={s.mt4}
        />
      </LMOnboardingContainer>
    </UnderHeader>
  );
};
