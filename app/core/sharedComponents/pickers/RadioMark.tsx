import { useState } from 'react';
import { View } from 'react-native';

import { CheckIcon } from '#/core/icons/CheckIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

export interface RadioMarkProps {
  selected?: boolean;
  /** A disc with a check mark, in place of the dot. */
  checked?: boolean;
  disabled?: boolean;
  checkColor?: string;
  pressed?: boolean;
}

const getColours = ({ selected, checked, disabled, pressed }: RadioMarkProps) => {
  const ring = disabled ? palette.gray90 : palette.transparent;
  const underlay = pressed ? palette.darkGray : ring;
  if (!selected) {
    return {
      border: disabled ? palette.gray80 : palette.gray40,
      ring: underlay,
      disc: palette.transparent,
    };
  }
  return { border: palette.black, ring: checked ? palette.black : underlay, disc: palette.black };
};

/** The circle of a choice, for rows that are pressed as a whole. */
export const RadioMark = (props: RadioMarkProps) => {
  const { selected = false, checked = false, checkColor = palette.white } = props;
  const [size] = useState(checked ? 24 : 22);
  const { border, ring, disc } = getColours(props);
  const discSize = 0.65 * size;
  return (
    <View
      style={[
        s.aic,
        s.jcc,
        s.ba,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          borderColor: border,
          backgroundColor: ring,
        },
      ]}
    >
      <View
        style={{
          width: discSize,
          height: discSize,
          borderRadius: discSize / 2,
          backgroundColor: disc,
        }}
      >
        {selected && checked ? (
          <CheckIcon size={discSize} color={palette.black} checkColor={checkColor} />
        ) : null}
      </View>
    </View>
  );
};
