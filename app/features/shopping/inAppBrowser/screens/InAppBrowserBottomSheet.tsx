import { Fragment, useRef } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { BrowserAction } from '../types';

interface Props extends Pick<ScreenProps, 'navigation'> {
  actions: BrowserAction[];
  underLineLabels?: boolean;
  showChevrons?: boolean;
}

const line = { height: 1, backgroundColor: palette.browserMenuBorder };

export const InAppBrowserBottomSheet = ({
  navigation,
  actions,
  underLineLabels,
  showChevrons,
}: Props) => {
  const sheet = useRef<LMBottomSheetHandle>(null);
  return (
    <LMBottomSheet ref={sheet} navigation={navigation}>
      {actions.map(({ actionLabel, actionHandler }, place) => (
        <Fragment key={`${actionLabel}${place}`}>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => sheet.current?.closeBottomSheetAndDo(actionHandler)}
            style={[s.flx_row, s.aic, s.jcsb, s.pv3]}
          >
            <LMText style={[s.f5, s.b, s.black]}>{actionLabel}</LMText>
            {showChevrons ? <ChevronIconThin size={16} /> : null}
          </TouchableOpacity>
          {underLineLabels && place < actions.length - 1 ? <View style={line} /> : null}
        </Fragment>
      ))}
    </LMBottomSheet>
  );
};
