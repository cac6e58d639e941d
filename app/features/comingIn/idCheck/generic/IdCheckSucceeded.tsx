import { getUKIdRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { CheckPage, Paragraph } from '../page/CheckPage';
import { ButtonV2 } from '../page/controls';
import { SuccessIllustration } from '../page/SuccessIllustration';
import { WaitingIllustration } from '../scan/pictures';
import { getNzPolicyV2Enabled } from '../selectors';

interface Props {
  onContinue: () => void;
  onClose: () => void;
}

export const IdCheckSucceeded = ({ onContinue, onClose }: Props) => {
  const isUKRedesigned = useAppSelector(getUKIdRegistrationRedesignV1Enabled);
  const isPolicyV2 = useAppSelector(getNzPolicyV2Enabled);

  if (isUKRedesigned) {
    return (
      <CheckPage
        headingId="idCheck.idCheckSucceeded.congrats"
        picture={<WaitingIllustration />}
        foot={<ButtonV2 I18nId="idCheck.idCheckSucceeded.continue" onPress={onClose} />}
      >
        <Paragraph I18nId="idCheck.idCheckSucceeded.idVerified" />
      </CheckPage>
    );
  }
  if (isPolicyV2) {
    return (
      <CheckPage
        headingId="idCheck.auCreditHeader.congrat"
        picture={<SuccessIllustration />}
        foot={<ButtonV2 I18nId="idCheck.idCheckPreview.continue" onPress={onContinue} />}
      >
        <Paragraph I18nId="idCheck.auCreditHeader.idSuccess" />
      </CheckPage>
    );
  }
  return (
    <CheckPage
      headingId="idCheck.idCheckSucceeded.thankyou"
      picture={<CheckIcon size={150} color={palette.primary} checkColor={palette.black} />}
      foot={
        <LMButton semiRounded I18nId="idCheck.idCheckSucceeded.continue" onPress={onContinue} />
      }
    >
      <Paragraph I18nId="idCheck.idCheckSucceeded.verified" />
    </CheckPage>
  );
};
