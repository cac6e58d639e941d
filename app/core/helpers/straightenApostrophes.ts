/** iPhones type the curly one, which the check of names refuses. */
export const straightenApostrophes = (name: string) => name.replace(/[‘’]/g, "'");
