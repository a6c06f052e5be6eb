/**
 * The address of a web page as a browser understands it, or nothing: other addresses run script or
 * read the device's files. Systems differ over a text such as "https://a.vn\\@b.vn", so only what
 * comes from here is both judged and loaded.
 */
export function pageAddress(address = ''): string {
  try {
    const {protocol, href} = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? href : '';
  } catch {
    return '';
  }
}

/** True for what a page may load in its place. */
export const isPageAddress = (address: string): boolean =>
  address === 'about:blank' || pageAddress(address) !== '';
