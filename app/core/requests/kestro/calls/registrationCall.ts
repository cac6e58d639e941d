import { literal, nullable, optional, string, type } from 'superstruct';

import { createCall, createScenario } from '../call';

/** Several errors share a status, so that only the code in the body tells them apart. */
const refusal = (name: string, status: number, errorCode: string, message: string) =>
  createScenario({
    name,
    schema: type({ errorCode: literal(errorCode), errorId: string(), message: string() }),
    response: { status, body: { errorCode, errorId: '1234', message } },
  });

export const registrations = createCall({
  name: 'registrations',
  method: 'POST',
  url: '/registrations',
  requestSchema: type({
    deviceId: string(),
    email: string(),
    password: string(),
    mobile: string(),
    countryCode: string(),
    notificationToken: optional(nullable(string())),
    preferredLocale: optional(string()),
  }),
  scenarios: [
    refusal('Email Used', 409, 'conflict', 'Account already exists for this email address'),
    refusal(
      'Email Used In Other Region',
      412,
      'email_exists_in_another_region',
      'The email has been used in anther region',
    ),
    refusal('Phone Used', 412, 'existing_phone_number', 'Existing mobile phone number'),
    refusal('invalid email address', 412, 'invalid_email_address', 'Invalid email address'),
    refusal('invalid phone number', 412, 'invalid_phone_number', 'An error occurred'),
    refusal(
      'Only AU and NZ are allowed',
      422,
      'declined_due_to_country_origin',
      'Only AU and NZ are allowed',
    ),
    refusal('Password is not acceptable', 422, 'weak_password', 'Password is not acceptable'),
    refusal(
      'Failed to send SMS verification code',
      412,
      'failed_to_send_sms_verification_code',
      'Failed to send SMS verification code',
    ),
    refusal('invalid object', 422, 'invalid_object', 'Invalid object'),
    refusal('Too many requests', 429, 'too_many_requests', 'Too many requests'),
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ id: string(), countryCode: string() }),
      response: { status: 201, body: { id: '6789', countryCode: 'NZ' } },
    }),
  ],
});
