// What could not be sent, by the form that it was written in, until that form is free again.
import {onUserLeft} from './owner';

type Listener = () => void;

const contents = new Map<string, unknown[]>();
const listeners = new Set<Listener>();

onUserLeft(() => contents.clear());

export function keepUnsent(form: string, content: unknown) {
  contents.set(form, [...(contents.get(form) ?? []), content]);
  for (const listener of listeners) listener();
}

/** For a form that shows what waits already: only this waits from now on. */
export function replaceUnsent(form: string, content: unknown) {
  contents.delete(form);
  keepUnsent(form, content);
}

/** The oldest content that waits for this form; it is the form's from now on. */
export function takeUnsent<Content>(form: string): Content | undefined {
  const [first, ...others] = contents.get(form) ?? [];
  if (others.length > 0) contents.set(form, others);
  else contents.delete(form);
  return first as Content | undefined;
}

/** The same, but it goes on waiting. */
export const seeUnsent = <Content>(form: string) => contents.get(form)?.[0] as Content | undefined;

export const countUnsent = (form: string): number => contents.get(form)?.length ?? 0;

export function onUnsentChanged(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
