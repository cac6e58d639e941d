const STYLES = `
.wallet { margin: auto 0 0; width: 100%; max-width: none; max-height: 94%; box-sizing: border-box; border: 0;
  border-radius: 16px 16px 0 0; padding: 8px 16px 28px; background: #F2F2F7; color: #15181F;
  font: 15px/1.35 system-ui, sans-serif; outline: 0; animation: wallet-up .25s ease-out; }
@keyframes wallet-up { from { transform: translateY(100%); } }
.wallet::backdrop { background: rgba(21, 24, 31, 0.45); }
.wallet header, .wallet p, .wallet label { display: flex; align-items: center; gap: 12px; justify-content: space-between; }
.wallet h2 { font-size: 20px; margin: 0; }
.wallet section { background: #FFF; border-radius: 12px; padding: 2px 14px; margin: 4px 0 12px; }
.wallet section > * { min-height: 48px; margin: 0; }
.wallet section > * + * { border-top: 1px solid #E3E6EC; }
.wallet label { cursor: pointer; }
.wallet label span { flex: 1; }
.wallet label i { width: 36px; height: 23px; border-radius: 4px; background: linear-gradient(135deg, #2B62C9, #1A2A6C); }
.wallet label:nth-child(2) i { background: linear-gradient(135deg, #575D69, #15181F); }
.wallet label:nth-child(3) i { background: linear-gradient(135deg, #E9A23B, #B4470A); }
.wallet input { width: 20px; height: 20px; margin: 0; accent-color: #15181F; }
.wallet p { font-size: 13px; color: #575D69; }
.wallet p:last-child { color: inherit; font-weight: 600; }
.wallet p:last-child b { font-size: 20px; }
.wallet b { font-weight: inherit; white-space: nowrap; }
.wallet button { min-height: 44px; border: 0; background: none; font: inherit; color: #2B62C9; cursor: pointer; }
.wallet > button { display: block; width: 100%; }
.wallet > button:first-of-type { min-height: 50px; border-radius: 12px; background: #000; color: #FFF; font-weight: 600; }`;

export const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  ...content: (Node | string)[]
) => {
  const made = document.createElement(tag);
  made.append(...content);
  return made;
};

export const button = (text: string, onclick: () => void) =>
  Object.assign(element('button', text), { onclick });

/** Stands for the phone's wallet, or for a store's till. Gives what it was ended with. */
export const presentSheet = <Outcome>(
  title: string,
  getContent: (end: (outcome: Outcome) => void) => Node[],
) =>
  new Promise<Outcome | 'cancelled'>(resolve => {
    const dialog = element('dialog');
    const end = (outcome: Outcome | 'cancelled') => {
      dialog.remove();
      resolve(outcome);
    };
    const cancel = () => end('cancelled');

    dialog.className = 'wallet';
    dialog.setAttribute('aria-label', title);
    dialog.oncancel = cancel;
    dialog.append(
      element('style', STYLES),
      element('header', element('h2', title), button('Cancel', cancel)),
      ...getContent(end),
    );
    document.body.append(dialog);
    dialog.showModal();
    dialog.focus();
  });
