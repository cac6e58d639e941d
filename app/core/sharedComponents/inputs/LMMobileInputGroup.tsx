import { BoxedMobileField, type MobileFieldProps } from './BoxedMobileField';

export { countryCodeMap } from './countryCodeMap';

interface Props extends MobileFieldProps {
  pickerTestID?: string;
}

/** The field for a mobile number in a box. */
export const LMMobileInputGroup = ({ pickerTestID = 'picker', ...rest }: Props) => (
  <BoxedMobileField
    keyboardType="numeric"
    {...rest}
    pickerTestID={pickerTestID}
    countryWidth={76}
  />
);
