type Listener = (error: unknown, how: {fatal: boolean}) => Promise<void>;
type Handler = (error: unknown, isFatal?: boolean) => void;

declare const ErrorUtils: {getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void};

/** The system's own handling, which ends the application, waits until the report is kept. */
export function onUncaughtError(listener: Listener): void {
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal = false) => {
    const proceed = () => next(error, isFatal);
    listener(error, {fatal: isFatal}).then(proceed, proceed);
  });
}
