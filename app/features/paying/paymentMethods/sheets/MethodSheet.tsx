import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export type SheetProps = Pick<ScreenProps, 'navigation'>;

interface Props extends SheetProps {
  title: string;
  textIds: string[];
  /** Between the texts and the button. */
  children?: ReactNode;
  button: Pick<LMButtonProps, 'I18nId' | 'onPress' | 'loading'>;
  ref?: Ref<LMBottomSheetHandle>;
}

export const MethodSheet = ({ navigation, title, textIds, children, button, ref }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheet
      ref={ref}
      navigation={navigation}
      hidePill
      showCloseButton
      // The dots stay with their digits.
      title={title.replace('•••• ', '••••\u00a0')}
      titleLines={2}
      titleStyle={s.mh2}
    >
      <View style={[s.ph2, s.pt2, { paddingBottom: bottom }]}>
        {textIds.map(id => (
          <LMText key={id} I18nId={id} style={[s.f5, s.mb3]} />
        ))}
        {children}
        <LMButton semiRounded {...button} style={s.mv2} />
      </View>
    </LMBottomSheet>
  );
};
