// In a browser the splash screen is an element of the page, there before any script has loaded.
const LONGEST_WAIT = 5000;

export const keepSplash = (): void => {};

/** Waits for the first text: the code of the first screen may still be on its way. */
export function hideSplash(): void {
  const root = document.getElementById('root');
  const observer = new MutationObserver(removeOnceDrawn);
  const timer = setTimeout(remove, LONGEST_WAIT);
  if (root) observer.observe(root, {childList: true, subtree: true, characterData: true});
  removeOnceDrawn();

  function removeOnceDrawn() {
    if (!root || root.textContent) remove();
  }
  function remove() {
    observer.disconnect();
    clearTimeout(timer);
    document.getElementById('splash')?.remove();
  }
}
