import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { ButtonV2 } from '../../page/controls';

interface Props {
  titleId: string;
  textId?: string;
  /** At the top right. */
  corner?: ReactNode;
  children?: ReactNode;
  /** At the bottom of the screen, or after a longer content. */
  foot?: ReactNode;
  /** Under the part that scrolls. */
  pinned?: ReactNode;
  isLoading?: boolean;
  scrollToEnd?: boolean;
}

const ROOM_ABOVE_KEYBOARD = 80;

/** The frame of every view of the check. */
export const AuPage = (props: Props) => {
  const { titleId, textId, corner, children, foot, pinned, isLoading, scrollToEnd } = props;
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      {isLoading ? (
        <ContainerLoader />
      ) : (
        <>
          <LMKeyboardAwareScrollView
            keyboardShouldPersistTaps="handled"
            extraScrollHeight={ROOM_ABOVE_KEYBOARD}
            scrollToEnd={scrollToEnd}
            contentContainerStyle={[s.flx_g1, s.ph3, s.pb3]}
          >
            <View style={[s.minh2, s.mt2, s.aife, s.jcc]}>{corner}</View>
            <LMHeader subheader={textId && t(textId)}>{t(titleId)}</LMHeader>
            <View style={s.flx_g1}>{children}</View>
            {foot ? <View style={s.mt4}>{foot}</View> : null}
          </LMKeyboardAwareScrollView>
          {pinned ? <View style={[s.pa3, s.bg_gray96]}>{pinned}</View> : null}
        </>
      )}
    </SafeAreaView>
  );
};

/** A view's main button, in the look of its generation. */
export const CheckButton = (props: LMButtonProps) =>
  useAppSelector(getRegistrationRedesignV1Enabled) ? (
    <ButtonV2 {...props} />
  ) : (
    <LMButton semiRounded {...props} />
  );

export const ContinueButton = (props: LMButtonProps) => (
  <CheckButton
    I18nId={
      useAppSelector(getRegistrationRedesignV1Enabled)
        ? 'idCheck.idCheckPreview.continue'
        : 'idCheck.auCreditHeader.continue'
    }
    {...props}
  />
);
