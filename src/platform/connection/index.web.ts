// A browser tells the reads by itself.
export {};
