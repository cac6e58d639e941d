import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { AccountPage } from './AccountPage';

// `AccountButton.tsx` opens them, by what the back-end says of the consumer's orders.

const Refusal = ({ paragraphs }: { paragraphs: string[] }) => {
  const goBack = useGoBack();
  return (
    <AccountPage
      header="consumer.deactivateAccount.errorPage.header"
      paragraphs={paragraphs}
      buttons={
        <LMButton semiRounded I18nId="consumer.deactivateAccount.errorPage.cta" onPress={goBack} />
      }
    />
  );
};

export const DeactivationErrorOutstandingBalance = () => (
  <Refusal
    paragraphs={[
      'consumer.deactivateAccount.errorPage.outstandingBalance.body-1',
      'consumer.deactivateAccount.errorPage.outstandingBalance.body-2',
      'consumer.deactivateAccount.errorPage.outstandingBalance.body-3',
    ]}
  />
);

export const DeactivationErrorUpcomingOrder = () => (
  <Refusal
    paragraphs={[
      'consumer.deactivateAccount.errorPage.upcomingOrder.body-1',
      'consumer.deactivateAccount.errorPage.upcomingOrder.body-2',
    ]}
  />
);
