// What went wrong on the phone without stopping the test. Any of it fails the test at its end.
import {format} from 'node:util';

const faults = new Set<string>();

/** Jest has no layout to measure, which is no fault of the application. */
const OF_JEST = 'measure() cannot be used with Jest';

/** Takes what `console.error` takes. */
export function reportFault(...parts: unknown[]) {
  const lines = format(...parts).split('\n');
  if (!lines[0]?.includes(OF_JEST)) faults.add(lines.slice(0, 8).join('\n'));
}

/** The faults since the last call. */
export function takeFaults(): string[] {
  const taken = [...faults];
  faults.clear();
  return taken;
}
