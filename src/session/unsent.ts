// What she has written and not sent yet, by the name of its form: what stands there, and behind it what
// could not be sent. A phone closes the application by itself, so the device keeps a copy until it is
// sent or its writer logs out.
import {findAgain} from '@/platform/files';
import {fits} from '@/utils/fits';
import {isLink, isRecord} from '@/utils/validators';
import {withoutHoles} from '@/utils/withoutHoles';
import {FastStorage} from './FastStorage';
import {onUserLeft} from './owner';
import {queryClientPersister} from './queryCache';
import {Storage} from './Storage';

type Listener = () => void;

type Entry = {
  form: string;
  content: unknown;
  /** Only the next start gives it back. */
  isHeld?: boolean;
  /** It was begun in this open form, and ends with it. */
  endsWith?: object;
};

const SAVED = 'UNSENT ';

/** What belongs to each form, the oldest first. A form's copy is read when the form is first asked for. */
const entries = new Map<string, Entry[]>();
const listeners = new Set<Listener>();

/** Whose copy a form has while somebody else is here. It stays untouched until its owner is back. */
const owners = new Map<string, unknown>();

onUserLeft(() => {
  entries.clear();
  owners.clear();
  for (const key of FastStorage.getAllKeys()) if (key.startsWith(SAVED)) FastStorage.delete(key);
});

/** Forgets what has been asked for since the start: it may be what the application falls over. */
export function forgetAsked() {
  for (const form of entries.keys()) if (!owners.has(form)) FastStorage.delete(SAVED + form);
  entries.clear();
}

/** A file where it lies today, or null when the device has dropped it. */
function withFile(value: unknown) {
  if (!isRecord(value) || typeof value.uri !== 'string' || isLink(value.uri)) return value;
  const uri = findAgain(value.uri);
  return uri ? {...value, uri} : null;
}

function readSaved(form: string): Entry[] {
  try {
    const {userId, contents} = JSON.parse(
      FastStorage.getString(SAVED + form) ?? '{"contents":[]}',
      (_name, value) => withFile(value),
    );
    // A guest who signs in keeps what she has written.
    if (userId && userId !== Storage.user?.id) {
      owners.set(form, userId);
      return [];
    }
    return withoutHoles<unknown[]>(contents).map(content => ({form, content}));
  } catch {
    return [];
  }
}

function save(form: string, kept: Entry[]) {
  if (owners.has(form)) return;
  if (kept.length === 0) return FastStorage.delete(SAVED + form);
  const contents = kept.map(({content}) => content);
  const text = JSON.stringify({userId: Storage.user?.id, contents});
  try {
    FastStorage.set(SAVED + form, text);
  } catch {
    // The store is full. The service can tell its data again; nobody else knows this.
    queryClientPersister.removeClient();
    try {
      FastStorage.set(SAVED + form, text);
    } catch {
      // It waits in memory only.
    }
  }
}

function entriesOf(form: string): Entry[] {
  const known = entries.get(form);
  const owner = owners.get(form);
  if (known && (!owner || owner !== Storage.user?.id)) return known;
  owners.delete(form);
  const all = [...readSaved(form), ...(known ?? [])];
  entries.set(form, all);
  return all;
}

function change(form: string, edit: (kept: Entry[]) => Entry[]) {
  const kept = edit(entriesOf(form));
  entries.set(form, kept);
  save(form, kept);
  for (const listener of listeners) listener();
}

export const keepUnsent = (form: string, content: unknown) =>
  change(form, kept => [...kept, {form, content}]);

/** For a form that shows what waits already: only this waits from now on. */
export const replaceUnsent = (form: string, content: unknown) =>
  change(form, kept => [...kept.filter(({isHeld}) => isHeld), {form, content}]);

/**
 * For what is on its way: it doesn't wait, but if the application is closed now, the next start gives
 * it back. Returns what ends that.
 */
export function holdUnsent(form: string, content: unknown) {
  const entry: Entry = {form, content, isHeld: true};
  change(form, kept => [...kept, entry]);
  return () => change(entry.form, kept => kept.filter(one => one !== entry));
}

/** What belongs to the first form belongs to the second one from now on. */
export function moveUnsent(from: string, to: string) {
  const moved = entriesOf(from);
  for (const entry of moved) entry.form = to;
  change(from, () => []);
  change(to, kept => [...moved, ...kept]);
}

const firstFor = (form: string, shape: unknown) =>
  entriesOf(form).find(({isHeld, content}) => !isHeld && fits(content, shape));

/**
 * The oldest content that waits for this form; it goes on waiting. Another version of the application
 * may have saved it, so `shape`, a sample as `fits` takes it, says what the form can show.
 */
export const seeUnsent = <Content>(form: string, shape?: unknown) =>
  firstFor(form, shape)?.content as Content | undefined;

/** Others wait on behind the oldest content, but for what the form can't show. */
function replaceFirst(form: string, shape: unknown, next: Entry[]) {
  const first = firstFor(form, shape);
  change(form, kept => [
    ...kept.filter(({isHeld}) => isHeld),
    ...next,
    ...kept.filter(one => !one.isHeld && one !== first && fits(one.content, shape)),
  ]);
}

/**
 * Puts this in the place of the oldest content. With `endsWith` it ends with that open form, unless
 * what it replaces has an end of its own, or none.
 */
export function changeUnsent(form: string, shape: unknown, content: unknown, endsWith?: object) {
  const first = firstFor(form, shape) ?? {endsWith};
  replaceFirst(form, shape, [{form, content, endsWith: endsWith && first.endsWith}]);
}

/** The oldest content, which waits no longer. */
export function takeUnsent<Content>(form: string, shape?: unknown): Content | undefined {
  const content = seeUnsent<Content>(form, shape);
  replaceFirst(form, shape, []);
  return content;
}

export const endWith = (form: string, open: object) =>
  change(form, kept => kept.filter(({endsWith}) => endsWith !== open));

/** Takes one content out of what waits for this form, wherever it stands there. */
export function withdrawUnsent(form: string, isIt: (content: unknown) => boolean): unknown {
  const found = entriesOf(form).find(({isHeld, content}) => !isHeld && isIt(content));
  if (found) change(form, kept => kept.filter(one => one !== found));
  return found?.content;
}

export const countUnsent = (form: string): number =>
  entriesOf(form).filter(({isHeld}) => !isHeld).length;

export function onUnsentChanged(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
