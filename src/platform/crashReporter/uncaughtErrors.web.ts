type Listener = (error: unknown, how: {fatal: boolean}) => Promise<void>;

export function onUncaughtError(listener: Listener): void {
  window.addEventListener('error', ({error, message}) => {
    // A layout notice of the browser, harmless and frequent.
    if (!message.startsWith('ResizeObserver loop')) listener(error ?? message, {fatal: true});
  });
  window.addEventListener('unhandledrejection', ({reason}) => {
    listener(reason, {fatal: false});
  });
}
