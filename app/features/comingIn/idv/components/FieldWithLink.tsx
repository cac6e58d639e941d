import { useState } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { FieldError } from '#/core/sharedComponents/inputs/FieldError';
import { LMTextInput, type LMTextInputProps } from '#/core/sharedComponents/inputs/LMTextInput';
import { s, sizes } from '#/core/styles/tachyons';

interface Props extends LMTextInputProps {
  linkId: string;
  /** Where several links have the same words. */
  linkLabel?: string;
  onLinkPress: () => void;
  error?: string;
}

/** A boxed field with a link over its right end. */
export const FieldWithLink = ({ linkId, linkLabel, onLinkPress, error, ...field }: Props) => {
  const [linkWidth, setLinkWidth] = useState(0);
  return (
    <View>
      <LMTextInput
        {...field}
        theme={error ? 'error' : 'default'}
        style={{ paddingRight: linkWidth }}
      >
        <View
          onLayout={event => setLinkWidth(event.nativeEvent.layout.width)}
          style={[s.absolute, s.right_0, s.bottom_0, s.jcc, s.pl2, s.pr3, { top: sizes.mt3 }]}
        >
          <LMBlueLink
            I18nId={linkId}
            accessibilityLabel={linkLabel ?? t(linkId)}
            onPress={onLinkPress}
            style={[s.black, s.underline]}
          />
        </View>
      </LMTextInput>
      {error ? <FieldError error={error} /> : null}
    </View>
  );
};
