/** Tells a mobile number that is being typed from an e-mail address. */
export const isPhoneNumber = (text: string) => /^\d{2,}$/.test(text);
