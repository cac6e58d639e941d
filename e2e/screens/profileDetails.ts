import { submitContactDetail } from '../support/profileDetails';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const jordan = (route: string, see: Screen['see']): Screen => ({ route, consumer: 'jordan', see });

export const screens: Screen[] = [
  jordan('updateProfile', ['Jordan Lee', '14155550132', 'Close my account']),
  jordan('updateEmailV2', "What's your new email address?"),
  jordan('updateMobileV2', "What's your new mobile number?"),
  {
    ...jordan('updateVerificationStepV2', 'Resend SMS code'),
    via: async phone => {
      await openRoute(phone, 'updateEmailV2');
      await submitContactDetail(phone, 'newEmail', 'jordan.lee@mail.test');
    },
  },
  jordan('updateDeliveryAddress', ['58 Harbor View Drive', 'Preferred']),
  jordan('updateFrequentFlyer', 'Qantas Frequent Flyer Number'),
  jordan('flightEligibilityCriteria', 'Unlink your account'),
  jordan('deactivationErrorOutstandingBalance', /your balance must be zero/),
  jordan('deactivationErrorUpcomingOrder', /You have an upcoming order/),
  jordan('deactivationFormContainer', "I don't want to use Lumora anymore"),
  jordan('deactivationFormVerify', 'Yes, close my account'),
  jordan('deactivationContactUsContainer', "We're sorry to see you go!"),
  jordan('reactivationFormVerify', 'Reactivate my account'),
  jordan('reactivationSuccessContainer', ['Jordan Lee', /240 Pine Street/]),
];
