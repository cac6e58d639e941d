import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';

/** Why the offer wasn't claimed, or the program not joined. */
export const OfferError = ({ message }: { message: string | null }) =>
  message ? <LMErrorText style={[s.f7, s.tc, s.mt3, s.mb0]}>{message}</LMErrorText> : null;
