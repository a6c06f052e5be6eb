export const openApart = (_address: string): boolean => false;
