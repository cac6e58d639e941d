/*
 * Draws two account headers, each in the same four states, and then a promotion banner. One table
 * of props feeds both lists, so a state added to it appears twice.
 */
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { AvailableToSpend } from '#/features/account/creditLimit/availableToSpend/AvailableToSpend';
import { CardNotSetup } from '#/features/account/creditLimit/availableToSpend/CardNotSetup';
import { InStorePromoBanner } from '#/features/account/creditLimit/promo/InStorePromoBanner';
import { fullWidth, Show } from '../Show';

const doNothing = () => {};

/**
 * The key ends the section title and serves as React key; the value is spread as props, and the
 * empty object gives the plain look. The spread comes before the handler, so a state cannot
 * replace it.
 */
const STATES = {
  'at rest': {},
  loading: { loading: true },
  'of a member': { isActiveMember: true },
  'in a bar': { displayInNav: true, style: s.ph3 },
};

export const Topic = () => (
  <>
    {Object.entries(STATES).map(([name, state]) => (
      <Show key={name} name={`Available to spend, ${name}`} style={[fullWidth, s.of_hidden]}>
        <AvailableToSpend {...state} onPressPayButton={doNothing} />
      </Show>
    ))}
    {Object.entries(STATES).map(([name, state]) => (
      <Show key={name} name={`Card not set up, ${name}`} style={fullWidth}>
        <CardNotSetup {...state} activeLMCardName="Lumora" onPressSetupCard={doNothing} />
      </Show>
    ))}
    <Show name="Promotion">
      <InStorePromoBanner banner={t('POS.card.inStore.checkout.activePromo')} />
    </Show>
  </>
);
