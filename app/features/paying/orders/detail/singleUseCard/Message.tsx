import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import { s } from '#/core/styles/tachyons';

const phraseFor = (numOfDays: number) => {
  if (numOfDays === 0) return t('orders.ghostCardOrderDetails.message.today');
  if (numOfDays === 1) return t('orders.ghostCardOrderDetails.message.day');
  return t('orders.ghostCardOrderDetails.message.days', { numOfDays });
};

/** When what wasn't spent comes back. */
export const Message = ({ cardAuthExpiration }: { cardAuthExpiration: string }) => {
  const expiry = dayjs(cardAuthExpiration);
  const now = dayjs();
  if (!expiry.isValid() || now.isAfter(expiry)) return null;
  const difference = phraseFor(expiry.diff(now, 'day'));
  return (
    <LMMessage
      emphasis
      message={t('orders.ghostCardOrderDetails.message.body', { difference })}
      style={s.mt3}
    />
  );
};
