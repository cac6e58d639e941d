import { LockIcon } from '#/core/icons/LockIcon';
import { ThumbsUpIcon } from '#/core/icons/ThumbsUpIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { FullSheet } from '../components/FullSheet';
import { IconRow } from '../components/IconRow';

export const IDVWhyThis = () => {
  const goBack = useGoBack();
  return (
    <FullSheet
      onClosePress={goBack}
      button={
        <LMButton
          type="primary-dark"
          semiRounded
          buttonV2
          I18nId="idv.idvWhyThis.cta"
          onPress={goBack}
        />
      }
    >
      <LMTitleText I18nId="idv.idvWhyThis.title" />
      <LMText I18nId="idv.idvWhyThis.description" style={[s.f5, s.mt3]} />
      <IconRow
        icon={<ThumbsUpIcon size={30} color={palette.black} />}
        titleId="idv.idvWhyThis.pointOne.title"
        textId="idv.idvWhyThis.pointOne.description"
      />
      <IconRow
        icon={<LockIcon size={30} color={palette.black} />}
        titleId="idv.idvWhyThis.pointTwo.title"
        textId="idv.idvWhyThis.pointTwo.description"
      />
    </FullSheet>
  );
};
