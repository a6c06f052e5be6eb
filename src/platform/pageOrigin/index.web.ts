export const pageOrigin = (): string | undefined => window.location.origin;

export const pageQuery = (): string => window.location.search;
