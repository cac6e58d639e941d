export const byId = id => document.getElementById(id);

export const onClick = (id, act) => byId(id).addEventListener('click', act);

/** Keeps what was chosen, where it is still on offer. */
export const fillSelect = (select, options) => {
  const chosen = select.value;
  select.replaceChildren(...options);
  if (options.some(({ value }) => value === chosen)) select.value = chosen;
};
