/** Switches are inputs too. */
const FIELD = 'input:not([type="checkbox"]), textarea';
const BUTTON = 'button:enabled, [type="checkbox"], [tabindex="0"]';

/**
 * As on a phone, a pressed button leaves the focus in the field. A field that is left may show an error or take it back,
 * and the button would move away under the press. A disabled one takes the focus: it may wait for the field to be left.
 */
export const keepFieldFocused = () =>
  window.addEventListener('mousedown', event => {
    const target = event.target as Element;
    if (!document.activeElement?.matches(FIELD) || target.matches(FIELD)) return;
    if (target.closest(BUTTON)) event.preventDefault();
  });
