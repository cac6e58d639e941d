/*
 * Draws a button that enters the user into one sweepstakes and tells the outcome beneath it. A tap
 * dispatches the entry, the shared slice records its progress, and the block reads that back only
 * while the slice holds its own id. A success is also logged to analytics, from the state and not
 * from the tap.
 */
import { use, useEffect } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { inviteGuest } from '#/core/navigation/inviteGuest';
import type { ButtonType } from '#/core/sharedComponents/buttons/buttonStyles';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getSweepstakesIdStatus } from '#/features/rewards/loyalty/sweepstakes/actions';
import { WAITLIST_SWEEPSTAKES_ID } from '#/features/rewards/loyalty/sweepstakes/ids';
import * as selectors from '#/features/rewards/loyalty/sweepstakes/selectors';
import { getIsGuest } from '#/features/service/device/selectors';
import { ContentHost } from '../ContentHost';
import { BUTTON_TYPE, LEAF, named, switchInput, textInput } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';

interface Props {
  sweepstakesId?: string;
  text?: string;
  type?: ButtonType;
  small?: boolean;
}

/**
 * Text keys for the one waitlist id; the other ids take those of DRAW. In both, "again" is for a
 * repeated entry and "entered" for a first one.
 */
const WAITLIST = { again: 'crestcard.duplicateEntry', entered: 'crestcard.optInSuccess' };
const DRAW = { again: 'sweepstakes.duplicateEntry', entered: 'sweepstakes.optInSuccess' };

/** The slice serves every sweepstakes, one at a time. */
const useOwn = <Value,>(id: string | undefined, select: (state: RootState) => Value) =>
  useAppSelector(state => (selectors.getSweepstakesId(state) === id ? select(state) : undefined));

/**
 * The id decides everything here: which part of the state is read, which texts are shown and
 * whether there is a block at all.
 */
export const Sweepstakes = ({ sweepstakesId: id, text = '', type, small }: Props) => {
  const dispatch = useAppDispatch();
  const { title: pageTitle, pageSlug } = use(ContentHost);
  const isGuest = useAppSelector(getIsGuest);
  // These four turn undefined as soon as the slice moves to another id. With blocks 7 and 99 on a
  // page, entering 99 clears the message under 7, so a result never appears under the wrong
  // button.
  const isFetching = useOwn(id, selectors.getIsFetching);
  const errorMessage = useOwn(id, selectors.getErrorMessage);
  const isOptedIn = useOwn(id, selectors.getIsOptedIn);
  const isDuplicateEntry = useOwn(id, selectors.getIsDuplicateEntry);
  // The fetching state goes in with the action, so that a double tap sends one entry.
  const [enter] = useActOnce(() => {
    // Guests are checked first: they get the invitation, and no entry is dispatched for them.
    if (isGuest) inviteGuest();
    else if (id) dispatch(getSweepstakesIdStatus(id));
  }, isFetching);

  // Waits for the state to report success, so a failed entry logs nothing. A repeated tap leaves
  // isOptedIn as it was, and the effect doesn't run again.
  useEffect(() => {
    if (!isOptedIn) return;
    amplitudeClient.logEventWithProps('App Native Landing Page - Successful Sweepstakes Entry', {
      sweepstakesID: id,
      pageSlug,
      pageTitle,
    });
  }, [isOptedIn, id, pageSlug, pageTitle]);

  // Stands below the hooks, which must run in the same order on each render.
  if (!id) return null;
  // If the state reports both a duplicate and a success, the duplicate text is the one shown.
  const texts = id === WAITLIST_SWEEPSTAKES_ID ? WAITLIST : DRAW;
  return (
    <View style={s.mt3}>
      <LMButton type={type} semiRounded small={small} accessibilityLabel={text} onPress={enter}>
        {isFetching ? (
          <LMLoadingLogo
            width={24}
            color={type === 'primary-dark' ? palette.white : undefined}
            style={{ marginTop: -20, marginBottom: -4 }}
          />
        ) : (
          text
        )}
      </LMButton>
      {isDuplicateEntry || isOptedIn ? (
        <LMText
          role="alert"
          I18nId={isDuplicateEntry ? texts.again : texts.entered}
          style={[s.f5, s.mt3, { textTransform: 'uppercase' }]}
        />
      ) : null}
      {errorMessage ? <LMErrorText style={[s.mt3, s.normal]}>{errorMessage}</LMErrorText> : null}
    </View>
  );
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Sweepstakes'),
  ...LEAF,
  hideFromInsertMenu: false,
  inputs: [
    textInput('sweepstakesId', { friendlyName: 'Sweepstakes ID', required: true }),
    textInput('text', { defaultValue: 'Enter sweepstakes', required: true }),
    BUTTON_TYPE,
    switchInput('small', false),
  ],
});
