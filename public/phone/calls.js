import { byId } from './dom.js';
import { readCalls } from './frame.js';

const SHOWN_CALLS = 60;

let shown = '';

const toItem = ([name, details]) => {
  const item = document.createElement('li');
  item.append(Object.assign(document.createElement('b'), { textContent: name }), ' ', details);
  return item;
};

export const showCalls = () => {
  const filter = byId('filter').value.toLowerCase();
  const lines = readCalls()
    .map(({ service, operation, details }) => [
      `${service}.${operation}`,
      JSON.stringify(details).slice(1, -1),
    ])
    .filter(line => line.join(' ').toLowerCase().includes(filter))
    .slice(-SHOWN_CALLS)
    .reverse();
  // Drawing the same again would take a selection away.
  if (lines.join() === shown) return;
  shown = lines.join();
  byId('calls').replaceChildren(...lines.map(toItem));
};
