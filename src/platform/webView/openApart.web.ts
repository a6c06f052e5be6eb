/**
 * Here foreign pages may stay inside, and opening one apart does nothing.
 */
export const canHoldForeignPages = true;

export const openApart = (_address: string) => {};
