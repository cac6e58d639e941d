import type { StyleProp, TextStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { useAlertProps } from '../text/useAlertProps';
import { LMSmallHintText } from './LMSmallHintText';

interface Props {
  error: unknown;
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field, under it. Screen readers say it as soon as it shows. */
export const FieldError = ({ error, style = s.mb2 }: Props) => {
  const message = String(error);
  return (
    <LMSmallHintText {...useAlertProps(message)} style={[s.accessory5, style]}>
      {message}
    </LMSmallHintText>
  );
};
