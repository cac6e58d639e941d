import { button, element } from '../../system/systemSheet.web';
import type { Ticket } from '../helpDesk.types';
import { askHelpDesk, session } from '../helpDeskSession.web';
import type { Comment, Conversation, NewRequest } from './types';
import { errorNote, type LoadPage } from './window.web';

const field = <Field extends HTMLElement>(input: Field, name: string, more: object) =>
  Object.assign(input, { ariaLabel: name, placeholder: name, required: true }, more);

/** What was typed stays when it couldn't be sent. */
const messageForm = (send: (text: string) => Promise<void>, ...otherFields: HTMLElement[]) => {
  const message = field(element('textarea'), 'Your message', { rows: 4 });
  const submit = element('button', 'Send');
  const failure = errorNote('Your message could not be sent.');
  const form = element('form', ...otherFields, message, submit);
  form.onsubmit = event => {
    event.preventDefault();
    submit.disabled = true;
    failure.remove();
    send(message.value).catch(() => {
      submit.disabled = false;
      form.append(failure);
    });
  };
  return form;
};

const bubble = ({ text, agent, time }: Comment) => {
  const date = new Date(time * 1000).toLocaleDateString(session.locale, { dateStyle: 'medium' });
  const signature = element('small', agent ? `${agent} · ${date}` : date);
  return Object.assign(element('blockquote', text, signature), { className: agent ? 'agent' : '' });
};

export const requestPage =
  (id: string): LoadPage =>
  async ({ replace }) => {
    const { status, comments } = await askHelpDesk<Conversation>('request', { id });
    const reply = async (text: string) => {
      await askHelpDesk('comments', { id }, { text });
      replace(requestPage(id));
    };
    return {
      title: `Request ${id} · ${status}`,
      content: [...comments.map(bubble), messageForm(reply)],
    };
  };

export const requestListPage: LoadPage = async ({ push }) => {
  const tickets = await askHelpDesk<Ticket[]>('requests');
  const rows = tickets.map(({ id, lastComment }) =>
    button(lastComment, () => push(requestPage(id))),
  );
  return {
    title: 'My requests',
    content: [rows.length > 0 ? element('section', ...rows) : element('p', 'There are none.')],
  };
};

const thanksPage: LoadPage = () => ({
  title: 'Request sent',
  content: [element('p', 'The answer will come by e-mail.')],
});

export const newRequestPage =
  (labels: NewRequest['labels'], fields: NewRequest['fields'] = {}): LoadPage =>
  ({ replace }) => {
    const email = session.uuid
      ? undefined
      : field(element('input'), 'Your e-mail', { type: 'email' });
    const send = async (text: string) => {
      const request: NewRequest = { text, email: email?.value, labels, fields };
      const { id } = await askHelpDesk<Conversation>('requests', {}, request);
      replace(email ? thanksPage : requestPage(id));
    };
    const order = Object.values(fields).find(Boolean);
    return {
      title: 'New request',
      content: [
        ...(order ? [element('p', `About order ${order}`)] : []),
        email ? messageForm(send, email) : messageForm(send),
      ],
    };
  };
