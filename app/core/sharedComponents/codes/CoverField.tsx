import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { environment } from '#/core/config/environment';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** An unseen text field over what shows its characters, so that a tap anywhere there starts the typing. */
export const CoverField = ({ style, ...rest }: Props) => (
  <TextInput
    accessibilityLabel={t('sharedComponents.code')}
    autoCapitalize="none"
    autoCorrect={false}
    keyboardType="numeric"
    underlineColorAndroid="transparent"
    {...rest}
    style={[s.absolute_fill, s.ff_regular, environment.isTest ? null : unseen, style]}
  />
);

/** iOS gives no touches to what is fully transparent. */
const unseen = { opacity: isIOS ? 0.011 : 0, zIndex: 999 };
