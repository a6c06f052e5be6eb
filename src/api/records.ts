// What the records of all areas are made of.

/** Ids come as numbers from records and as texts from links. */
export type Id = number | string;
