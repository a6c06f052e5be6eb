// Whether a value from outside has the shape that the screens count on. A sample stands for it: each
// of its fields for a kind, the first entry of a list for all, null for a record that may be missing,
// and undefined for anything. A field that is missing or null fits everywhere.
import {isRecord} from './validators';

export function fits(value: unknown, sample: unknown): boolean {
  if (value === null || value === undefined || sample === undefined) return true;
  if (sample === null) return isRecord(value);
  if (Array.isArray(sample))
    return Array.isArray(value) && value.every(entry => fits(entry, sample[0]));
  if (isRecord(sample))
    return isRecord(value) && Object.keys(sample).every(key => fits(value[key], sample[key]));
  return typeof value === typeof sample;
}
