/*
 * Explains in two icon rows why the identity details are asked for. It keeps no state and sends
 * nothing: the close button and the main button share the one goBack handler, so reading it leaves
 * the flow where it was. That differs from IDVTryAgain, where closing leaves to the shop.
 */
import { LockIcon } from '../../icons/LockIcon';
import { ThumbsUpIcon } from '../../icons/ThumbsUpIcon';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { FullSheet } from '../components/FullSheet';
import { IconRow } from '../components/IconRow';

/**
 * The texts are passed as I18n ids and not as finished strings, so a renamed key must change here
 * too.
 */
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
