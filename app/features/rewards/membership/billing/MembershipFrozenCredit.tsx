import { t } from '#/core/i18n/I18n';
import { PhoneIcon } from '#/core/icons/PhoneIcon';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { s, sizes } from '#/core/styles/tachyons';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { openPhoneNumber } from '#/features/service/links/contact';
import { CREDIT_BUREAU_PHONE_NUMBER } from '../constants';
import { OutcomePage } from './OutcomePage';
import { Reason, Reasons } from './Reasons';

const INFORMATION = 'membership.creditFrozen.information';

const callBureau = () => openPhoneNumber(CREDIT_BUREAU_PHONE_NUMBER);

export const MembershipFrozenCredit = () => (
  <OutcomePage group="membership.creditFrozen" onButtonPress={leaveToShop} buttonV2>
    <Reasons titleId={`${INFORMATION}.title`}>
      <Reason
        icon={<PhoneIcon size={16} />}
        titleId={`${INFORMATION}.contact.title`}
        description={
          <LMHtmlText
            html={t(`${INFORMATION}.contact.description`, {
              phoneNumber: CREDIT_BUREAU_PHONE_NUMBER,
            })}
            fontSize={sizes.f6}
            lineHeight={s.lh_f6}
            onLinkPress={callBureau}
          />
        }
      />
    </Reasons>
  </OutcomePage>
);
