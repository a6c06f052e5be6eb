/** A browser gives its own name. */
export const requestHeaders: Record<string, string> = {'Accept-Language': 'vi-VN'};
