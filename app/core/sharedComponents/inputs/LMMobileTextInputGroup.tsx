import { isPhoneNumber } from '#/core/helpers/isPhoneNumber';
import { s } from '#/core/styles/tachyons';
import { BoxedMobileField, type MobileFieldProps } from './BoxedMobileField';

export { countryCodeMap } from './countryCodeMap';

interface Props extends MobileFieldProps {
  value: string;
}

/** The field for an e-mail address or a mobile number: it shows the country once the text looks like a number. */
export const LMMobileTextInputGroup = (props: Props) => (
  <BoxedMobileField
    {...props}
    showsCountry={isPhoneNumber(props.value)}
    countryWidth={60}
    boxStyle={[s.ph3, s.mt3]}
  />
);
