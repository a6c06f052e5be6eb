/**
 * Passes the pattern on unchanged, and does nothing where the browser can't vibrate.
 */
export function vibrate(pattern: number[]): void {
  navigator.vibrate?.(pattern);
}
