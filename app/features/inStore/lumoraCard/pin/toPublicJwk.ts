const PRIVATE_MEMBERS = ['d', 'p', 'q', 'dp', 'dq', 'qi', 'oth', 'k'];

/** The text of a JSON Web Key, without its private members. */
export const toPublicJwk = (text: string) => {
  const members = Object.entries(JSON.parse(text) as Record<string, unknown>);
  return JSON.stringify(
    Object.fromEntries(members.filter(([name]) => !PRIVATE_MEMBERS.includes(name))),
  );
};
