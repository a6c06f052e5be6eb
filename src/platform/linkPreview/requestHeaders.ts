/** Shops describe their products to visitors that make previews. */
export const requestHeaders: Record<string, string> = {
  'user-agent': 'facebookexternalhit/1.1',
  'Accept-Language': 'vi-VN',
};
