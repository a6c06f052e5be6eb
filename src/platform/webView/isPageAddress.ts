/** True for what a web view may load; other addresses run script or read the device's files. */
export const isPageAddress = (address: string): boolean =>
  /^https?:\/\/[^/]/i.test(address) || address === 'about:blank';
