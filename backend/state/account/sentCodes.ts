import { ApiError } from '../../errors';
import { RIGHT_CODE } from '../consumers';

const MAX_WRONG_CODES = 5;

const wrongCodes = new Map<string, number>();

interface Refusals {
  wrong: string;
  tooMany: string;
}

/** Takes the code that was sent to somebody; `subject` says for whom or what wrong ones are counted. */
export const checkSentCode = (
  subject: string,
  code: string | undefined,
  { wrong, tooMany }: Refusals = { wrong: 'invalid_sms_code', tooMany: 'max_sms_code_attempts' },
) => {
  if (code === RIGHT_CODE) {
    wrongCodes.delete(subject);
    return;
  }
  const count = (wrongCodes.get(subject) ?? 0) + 1;
  wrongCodes.set(subject, count % MAX_WRONG_CODES);
  throw new ApiError(422, count >= MAX_WRONG_CODES ? tooMany : wrong);
};
