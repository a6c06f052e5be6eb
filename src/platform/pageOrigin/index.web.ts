export const pageOrigin = (): string | undefined => window.location.origin;

export const pageQuery = (): string => window.location.search;

export const launchLink = async (): Promise<string | undefined> =>
  window.location.pathname === '/' ? undefined : window.location.href;

/** In a browser a link starts the application anew. */
export const onLink = (): void => {};
