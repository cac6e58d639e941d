import { memo } from 'react';
import { View } from 'react-native';

import { setFlagDebugOverrideEnabled } from '#/core/featureFlags/actions';
import type { FlagOverride } from '#/core/featureFlags/types';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { MenuSwitch } from '../panels/pieces';

interface Props {
  name: string;
  /** As it was loaded. */
  enabled: boolean;
  override?: FlagOverride;
}

const isOn = (override: FlagOverride) =>
  typeof override === 'boolean' ? override : Boolean(override?.enabled ?? true);

export const FlagRow = memo(function FlagRow({ name, enabled, override }: Props) {
  const dispatch = useAppDispatch();
  const value = override === undefined ? enabled : isOn(override);
  return (
    <View style={[s.flx_row, s.aic, s.pv2]}>
      <View style={[s.flx_i, s.mr3]}>
        <LMText numberOfLines={1} style={[s.f6, s.b]}>
          {name}
        </LMText>
        <LMText style={[s.f7, s.gray40]}>
          {String(enabled)}
          {override === undefined ? null : (
            <LMText style={[s.f7, s.secondary]}>{` | Overridden to ${value}`}</LMText>
          )}
        </LMText>
      </View>
      <MenuSwitch
        label={name}
        onFlip={() => dispatch(setFlagDebugOverrideEnabled(name, !value))}
        value={value}
      />
    </View>
  );
});
