import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { SkipLink } from '../components/SkipLink';
import { CheckBody, Paragraph } from '../page/CheckPage';
import { ButtonV2, InlineLink } from '../page/controls';
import { getNzPolicyV2Enabled } from '../selectors';

interface Props {
  showSkipLink: boolean;
  onContinue: () => void;
  onClose?: () => void;
  showHelp: (countryCode: string) => void;
  countryCode: string;
}

export const IdCheckPreview = ({
  showSkipLink,
  onContinue,
  onClose,
  showHelp,
  countryCode,
}: Props) => {
  const isPolicyV2 = useAppSelector(getNzPolicyV2Enabled);
  const { top, bottom } = useSafeAreaInsets();
  const button = { I18nId: 'idCheck.idCheckPreview.continue', onPress: onContinue };

  if (isPolicyV2) {
    return (
      <CheckBody
        headingId="idCheck.title"
        // The frame's content is a window high, and starts below the status bar.
        style={{ paddingBottom: sizes.pb4 + top + bottom }}
        foot={
          <>
            <ButtonV2 {...button} />
            {onClose && <SkipLink onPress={onClose} />}
          </>
        }
      >
        <Paragraph I18nId="idCheck.nzPolicyChange.verifyHint" />
      </CheckBody>
    );
  }
  return (
    <CheckBody headingId="idCheck.title">
      <Paragraph I18nId="idCheck.idCheckPreview.description" />
      <Paragraph>
        {t(`idCheck.idCheckPreview.verification_${countryCode}`, {
          defaults: [{ scope: 'idCheck.idCheckPreview.verification' }],
        })}
      </Paragraph>
      <Paragraph I18nId="idCheck.idCheckPreview.help1">
        <InlineLink I18nId="idCheck.idCheckPreview.help2" onPress={() => showHelp(countryCode)} />
        {t('idCheck.idCheckPreview.help3')}
      </Paragraph>
      <LMButton semiRounded {...button} style={s.mt4} />
      {showSkipLink && onClose && <SkipLink onPress={onClose} />}
    </CheckBody>
  );
};
