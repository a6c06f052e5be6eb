import {useCallback, useEffect, useRef, useState, useSyncExternalStore} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {useComponentDidAppear, useComponentDidDisappear} from '@/navigation/hooks';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {forThisUser} from '@/session/owner';
import {
  countUnsent,
  holdUnsent,
  keepUnsent,
  onUnsentChanged,
  takeUnsent,
  withdrawUnsent,
} from '@/session/unsent';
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
  /** What leaves the form empty. With it, a text that she has only begun waits for her too. */
  blank?: Content;
  /** What stands in the form. */
  read: () => Content;
  write: (content: Content) => void;
};

/**
 * Gives back what `keepUnsent` kept for this form, one piece at a time, as soon as the form is free:
 * now, when the user has sent or deleted what stands there, or at the next opening. If she leaves
 * without sending it, it waits on. Of two forms with one name, the one in front gets it.
 *
 * A form that stays filled in when it is sent says `forget` once its content is on its way or stored,
 * and `keep` when that has failed.
 */
export function useUnsent<Content>({
  form,
  shape,
  isFree,
  isEmpty = isFree,
  blank,
  read,
  write,
}: Form<Content>) {
  const {componentId} = useNavigationContext();
  const isOpen = useIsOpen();
  // A logout closes the form too, and then nothing may be kept.
  const [run] = useState(forThisUser);
  const [isCovered, setIsCovered] = useState(false);
  /** What waits on if she leaves, while it stands in the form. */
  const unsent = useRef<{content?: Content; release: () => void}>(undefined);
  /** What stands in the form while its screen is covered, and waits for any form of its name. */
  const left = useRef<Content>(undefined);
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
  const keepsDrafts = blank !== undefined;
  useEffect(() => {
    if (isEmpty) forget();
    else if (keepsDrafts) unsent.current ??= {release() {}};
  }, [isEmpty, keepsDrafts, forget]);
  useEffect(() => {
    if (isFree && count > 0 && !isCovered) giveBack();
  }, [isFree, count, isCovered, giveBack]);

  const waitOn = useLatestCallback(() => {
    run(async () => {
      if (!unsent.current) return;
      // A form that closes just then has not drawn what came back.
      left.current = isFree ? unsent.current.content : read();
      keepUnsent(form, left.current);
      forget();
    });
  });
  useEffect(() => waitOn, [waitOn]);

  // A phone closes the application by itself while it is in the background.
  const saveCopy = useLatestCallback((state: AppStateStatus) => {
    if (state === 'background' && unsent.current && !isFree) hold(read());
  });
  useEffect(() => {
    const changes = AppState.addEventListener('change', saveCopy);
    return () => changes.remove();
  }, [saveCopy]);

  const cover = useLatestCallback(() => {
    setIsCovered(true);
    waitOn();
  });
  const uncover = useLatestCallback(() => {
    setIsCovered(false);
    const content = left.current;
    left.current = undefined;
    if (content === undefined) return;
    if (withdrawUnsent(form, one => one === content)) hold(content);
    else if (blank !== undefined) write(blank);
  });
  useComponentDidDisappear(cover, componentId);
  useComponentDidAppear(uncover, componentId);

  return {
    forget,
    /** What stands in the form waits on if she leaves. */
    isKept: () => unsent.current !== undefined || left.current !== undefined,
    keep() {
      if (left.current !== undefined) return;
      if (isOpen()) hold(read());
      else keepUnsent(form, read());
    },
  };
}
