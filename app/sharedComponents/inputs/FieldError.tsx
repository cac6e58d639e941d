import { s } from '../../styles/tachyons';
import { LMSmallHintText } from './LMSmallHintText';

/** What is wrong with a field, under it. Screen readers say it as soon as it shows. */
export const FieldError = ({ error }: { error: unknown }) => (
  <LMSmallHintText
    accessibilityRole="alert"
    accessibilityLiveRegion="polite"
    style={[s.mb2, s.accessory5]}
  >
    {String(error)}
  </LMSmallHintText>
);
