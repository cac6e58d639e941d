/*
 * Explains that support closes the account and offers a button that dispatches the action for a
 * new help centre ticket, with the shared account page as its frame.
 */
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showNewTicket } from '#/features/service/helpCentre/actions';
import { AccountPage } from './AccountPage';

/** Where consumers can't close their account themselves, support does it. */
export const DeactivationContactUsContainer = () => {
  const dispatch = useAppDispatch();
  // The texts are children and not paragraphs, because the page gives its paragraphs one common
  // style and the subtitle needs the extra s.b.
  return (
    <AccountPage
      header="consumer.deactivationContactUs.title"
      buttons={
        <LMButton
          semiRounded
          I18nId="consumer.deactivationContactUs.continueButtonText"
          onPress={() => dispatch(showNewTicket())}
          testID="continueButton"
        />
      }
    >
      <LMText I18nId="consumer.deactivationContactUs.subtitle" style={[s.f5, s.b, s.mt3]} />
      <LMText I18nId="consumer.deactivationContactUs.message" style={[s.f5, s.mt3]} />
    </AccountPage>
  );
};
