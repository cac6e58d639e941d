/**
 * Lists the four-digit PINs that the entry step refuses, compared as text so that leading zeros
 * count.
 */
const REPEATED = Array.from({ length: 10 }, (_, digit) => String(digit).repeat(4));
const ASCENDING = ['0123', '1234', '2345', '3456', '4567', '5678', '6789', '7890'];
const DESCENDING = ['0987', '9876', '8765', '7654', '6543', '5432', '4321', '3210'];
const COMMON = ['1212', '1004', '6969', '2000', '2015'];

export const weakPins = [...REPEATED, ...ASCENDING, ...DESCENDING, ...COMMON];
