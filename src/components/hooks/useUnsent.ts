import {useCallback, useEffect, useRef, useSyncExternalStore} from 'react';
import {forThisUser} from '@/session/owner';
import {countUnsent, holdUnsent, keepUnsent, onUnsentChanged, takeUnsent} from '@/session/unsent';
import {useIsOpen} from './useIsOpen';
import {useLatestCallback} from './useLatestCallback';

type Form<Content> = {
  form: string;
  /** Which content the form can take: a sample, as `fits` takes it. */
  shape: unknown;
  /** Nothing stands in the form that its writer could miss. */
  isFree: boolean;
  /** What came back has been deleted, though the form may not be free yet. */
  isEmpty?: boolean;
  /** What stands in the form. */
  read: () => Content;
  write: (content: Content) => void;
};

/**
 * Gives back what `keepUnsent` kept for this form, one piece at a time, as soon as the form is free:
 * now, when the user has sent or deleted what stands there, or at the next opening. If she leaves
 * without sending it, it waits on.
 *
 * A form that stays filled in when it is sent says `forget` once its content is on its way or stored,
 * and `keep` when that has failed.
 */
export function useUnsent<Content>({
  form,
  shape,
  isFree,
  isEmpty = isFree,
  read,
  write,
}: Form<Content>) {
  const isOpen = useIsOpen();
  /** What came back or could not be sent, while it stands in the form. */
  const unsent = useRef<{content: Content; release: () => void}>(undefined);
  const count = useSyncExternalStore(onUnsentChanged, () => countUnsent(form));

  const forget = useCallback(() => {
    unsent.current?.release();
    unsent.current = undefined;
  }, []);
  function hold(content: Content) {
    forget();
    unsent.current = {content, release: holdUnsent(form, content)};
  }
  const giveBack = useLatestCallback(() => {
    const content = takeUnsent<Content>(form, shape);
    if (content === undefined) return;
    hold(content);
    write(content);
  });
  useEffect(() => {
    if (isEmpty) forget();
  }, [isEmpty, forget]);
  useEffect(() => {
    if (isFree && count > 0) giveBack();
  }, [isFree, count, giveBack]);

  const waitOn = useLatestCallback(() => {
    // A form that closes just then has not drawn what came back.
    if (unsent.current) keepUnsent(form, isFree ? unsent.current.content : read());
    forget();
  });
  useEffect(() => {
    // A logout closes the form too, and then nothing may be kept.
    const run = forThisUser();
    return () => void run(async () => waitOn());
  }, [waitOn]);

  return {
    forget,
    keep() {
      if (isOpen()) hold(read());
      else keepUnsent(form, read());
    },
  };
}
