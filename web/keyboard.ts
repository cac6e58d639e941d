const HIDDEN = '[aria-hidden="true"]';

/** The controls that a key presses, beyond those that the browser and React Native Web see to. */
const PRESSED_BY: Partial<Record<string, string>> = {
  Enter: '[role="link"]:not([href])',
  ' ': ':is([role="checkbox"], [role="radio"], [role="switch"], [role="tab"]):not(input, button)',
};

/** Other tabs and the screens below stay in the page. They are inert only while the focus moves, so that taps are as on a phone. */
const skipHidden = () => {
  const hidden = document.querySelectorAll<HTMLElement>(`${HIDDEN}:not([inert])`);
  hidden.forEach(element => (element.inert = true));
  setTimeout(() => hidden.forEach(element => (element.inert = false)));
};

/** The app's own keypads have buttons that read so. */
const pressKeypad = (key: string) => {
  const label = key === 'Backspace' ? '<' : key;
  if (!/^[\d.,<]$/.test(label)) return;
  const buttons = document.querySelectorAll<HTMLElement>(`[role="button"]:not(${HIDDEN} *)`);
  [...buttons].findLast(({ textContent }) => textContent === label)?.click();
};

const handleKey = (event: KeyboardEvent) => {
  const { key, target, repeat } = event;
  if (key === 'Tab') skipHidden();
  if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement))
    pressKeypad(key);
  const controls = PRESSED_BY[key];
  if (!controls || !(target instanceof HTMLElement)) return;

  // A button keeps the focus after it has opened another screen.
  const isHidden = target.closest(HIDDEN) !== null;
  if (!isHidden && !target.matches(controls)) return;
  event.preventDefault();
  event.stopPropagation();
  if (!isHidden && !repeat && target.ariaDisabled !== 'true') target.click();
};

/** Lets the keyboard reach and press what a thumb can, and nothing else. */
export const listenToKeys = () => window.addEventListener('keydown', handleKey, { capture: true });
