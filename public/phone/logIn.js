import { getCountry } from './choice.js';
import { byId, fillSelect } from './dom.js';
import { offer } from './world.js';

let consumers = [];
let retry;

const showConsumer = () => {
  const consumer = consumers.find(({ email }) => email === byId('email').value);
  byId('password').value = consumer.password;
  byId('code').value = consumer.code;
  offer(consumer);
};

const toOption = ({ email, description }) =>
  new Option(description ? `${email} (${description})` : email, email);

export const loadConsumers = async backEnd => {
  clearTimeout(retry);
  try {
    const answer = await fetch(`${backEnd}phone-page/${getCountry()}`);
    consumers = await answer.json();
    fillSelect(byId('email'), consumers.map(toOption));
    showConsumer();
    byId('logInHint').textContent = '';
  } catch {
    byId('logInHint').textContent = "The local back-end doesn't answer. Its terminal says why.";
    retry = setTimeout(loadConsumers, 2000, backEnd);
  }
};

byId('email').addEventListener('change', showConsumer);

for (const button of document.querySelectorAll('[data-copy]')) {
  button.addEventListener('click', async () => {
    try {
      await navigator.clipboard.writeText(byId(button.dataset.copy).value);
      button.textContent = 'Copied';
      setTimeout(() => (button.textContent = 'Copy'), 1500);
    } catch {
      byId('logInHint').textContent = "This browser doesn't let the page copy: please type it.";
    }
  });
}
