/*
 * Lists a store's email, phone number and website as lines that can be pressed. The phone number
 * and website open on the press itself, while the email first offers a choice between sending and
 * copying. hasIcons is passed down to every line and switches between two looks.
 */
import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ExternalLinkIcon } from '#/core/icons/ExternalLinkIcon';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openEmail, openPhoneNumber } from '#/features/service/links/contact';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { recordError } from '#/platform/measuring/crashLog';
import { copyText } from '#/platform/system/clipboard';

interface LineProps {
  text: string;
  hasIcons?: boolean;
}

const ContactLine = ({ text, hasIcons }: LineProps) => (
  <View style={[s.flx_row, s.aic, s.pv2]}>
    <LMText style={[s.f6, s.gray40, s.underline, s.flx_i, s.mr2]}>{text}</LMText>
    {hasIcons ? <ExternalLinkIcon /> : null}
  </View>
);

/**
 * onPress is split off here and the rest is handed to ContactLine, which draws text but handles no
 * press. The plain look uses LMBlueLink instead and is given s.pv2, the vertical padding
 * ContactLine has.
 */
const ContactLink = ({ onPress, ...line }: LineProps & { onPress: () => void }) =>
  line.hasIcons ? (
    <TouchableOpacity accessibilityRole="link" onPress={onPress}>
      <ContactLine {...line} />
    </TouchableOpacity>
  ) : (
    <LMBlueLink hitSlop={0} onPress={onPress} style={s.pv2}>
      {line.text}
    </LMBlueLink>
  );

/**
 * ContactLine is the picker's input in both looks, so for an email hasIcons only adds the icon.
 */
const Email = (line: LineProps) => (
  <LMPicker
    items={[
      { label: t('orders.orderDetails.sendEmail'), value: 'send' },
      { label: t('orders.orderDetails.copyEmail'), value: 'copy' },
    ]}
    onItemSelected={({ value }) => {
      // Copying returns a promise that can fail; the catch sends the failure to the crash log
      // instead of leaving the rejection unhandled.
      if (value === 'send') openEmail(line.text);
      else copyText(line.text).catch(recordError);
    }}
    renderInput={() => <ContactLine {...line} />}
    testID="storeEmail"
  />
);

/**
 * Null and undefined both mean not known, and that line is left out. With none of the three known,
 * nothing is drawn.
 */
interface Props extends Pick<LineProps, 'hasIcons'> {
  email?: string | null;
  contactNumber?: string | null;
  contactUrl?: string | null;
}

/** The ways to reach a store, each where it is known. */
export const ContactLines = ({ email, contactNumber, contactUrl, hasIcons }: Props) => (
  <>
    {email ? <Email text={email} hasIcons={hasIcons} /> : null}
    {contactNumber ? (
      <ContactLink
        text={contactNumber}
        hasIcons={hasIcons}
        onPress={() => openPhoneNumber(contactNumber)}
      />
    ) : null}
    {contactUrl ? (
      <ContactLink
        text={t('orders.orderDetails.visitWebsite')}
        hasIcons={hasIcons}
        onPress={() => openLinkingURL({ url: contactUrl })}
      />
    ) : null}
  </>
);
