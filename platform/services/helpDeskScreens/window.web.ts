import { tellViewDidAppear } from '../../device/viewEvents.web';
import { button, element } from '../../system/systemSheet.web';
import { session } from '../helpDeskSession.web';

const STYLES = `
.desk { margin: 0; width: 100%; height: 100%; max-width: none; max-height: none; box-sizing: border-box;
  border: 0; padding: 44px 0 0; display: flex; flex-direction: column; background: #F2F2F7; color: #15181F;
  font: 15px/1.4 system-ui, sans-serif; outline: 0; }
.desk header { display: flex; align-items: center; gap: 12px; padding: 0 16px 4px; }
.desk h2 { flex: 1; margin: 0; font-size: 17px; }
.desk h3 { margin: 16px 4px 6px; font-size: 13px; color: #575D69; }
.desk main { flex: 1; min-height: 0; overflow: auto; display: flex; flex-direction: column; padding: 0 16px 28px; }
.desk button { min-height: 44px; padding: 0; border: 0; background: none; font: inherit; color: #2B62C9; cursor: pointer; }
.desk section { background: #FFF; border-radius: 12px; padding: 0 14px; }
.desk section button { display: block; width: 100%; padding: 12px 0; text-align: left; color: inherit; }
.desk section button + button { border-top: 1px solid #E3E6EC; }
.desk iframe { flex: 1; border: 0; border-radius: 12px; background: #FFF; }
.desk form { display: grid; gap: 10px; margin-top: 12px; }
.desk :is(input, textarea) { border: 0; border-radius: 12px; padding: 14px; font: inherit; resize: none; }
.desk form button { min-height: 50px; border-radius: 12px; background: #15181F; color: #FFF; font-weight: 600; }
.desk p { margin: 8px 4px 0; color: #575D69; }
.desk [role=alert] { color: #C22E3C; }
.desk blockquote { align-self: flex-end; max-width: 76%; margin: 10px 0 0; padding: 10px 14px; border-radius: 16px;
  background: #D6E2FB; white-space: pre-line; overflow-wrap: anywhere; }
.desk blockquote.agent { align-self: flex-start; background: #FFF; }
.desk small { display: block; margin-top: 4px; color: #575D69; }`;

interface Page {
  title: string;
  content: Node[];
}

interface Navigator {
  push: (load: LoadPage) => void;
  replace: (load: LoadPage) => void;
}

export type LoadPage = (navigator: Navigator) => Page | Promise<Page>;

const NAME = 'Support';

export const errorNote = (text: string) => Object.assign(element('p', text), { role: 'alert' });

/** Stands for the support service's own screens, which cover the app with a stack of theirs. */
export const openWindow = (first: LoadPage) => {
  session.closeWindow?.();
  const stack: LoadPage[] = [];
  const [dialog, title, body] = [element('dialog'), element('h2'), element('main')];

  const close = () => {
    session.closeWindow = undefined;
    dialog.remove();
    tellViewDidAppear();
  };
  const back = button('Back', () => {
    stack.pop();
    void draw();
  });
  const navigator: Navigator = {
    push: load => {
      stack.push(load);
      void draw();
    },
    replace: load => {
      stack.pop();
      navigator.push(load);
    },
  };
  const put = (page: Page) => {
    title.textContent = page.title;
    body.replaceChildren(...page.content);
    body.scrollTop = 0;
  };
  const draw = async () => {
    const load = stack.at(-1)!;
    back.hidden = stack.length < 2;
    put({ title: NAME, content: [element('p', 'Loading…')] });
    const page = await Promise.resolve(load(navigator)).catch(() => ({
      title: NAME,
      content: [errorNote('This could not be loaded.'), button('Try again', () => void draw())],
    }));
    if (load === stack.at(-1)) put(page);
  };

  session.closeWindow = close;
  dialog.className = 'desk';
  dialog.setAttribute('aria-label', NAME);
  dialog.oncancel = close;
  dialog.append(
    element('style', STYLES),
    element('header', back, title, button('Close', close)),
    body,
  );
  document.body.append(dialog);
  dialog.showModal();
  dialog.focus();
  navigator.push(first);
};
