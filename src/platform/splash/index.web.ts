// In a browser the splash screen is an element of the page, there before any script has loaded.
export const keepSplash = (): void => {};
export const hideSplash = (): void => document.getElementById('splash')?.remove();
