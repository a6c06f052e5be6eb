import {useEffect, useState, useSyncExternalStore} from 'react';
import {
  changeUnsent,
  endWith,
  onUnsentChanged,
  seeUnsent,
  takeUnsent,
  withdrawUnsent,
} from '@/session/unsent';
import {useIsOpen} from './useIsOpen';
import {useLatestCallback} from './useLatestCallback';

type Form<Content> = {
  form: string;
  /** Which content the form can take: a sample, as `fits` takes it. */
  shape: unknown;
  /** What stands in the form before she writes. */
  blank: Content;
  /** Nothing stands there, so the next content may follow. */
  isFree: (content: Content) => boolean;
  /** Nobody would miss this, so it ends with the form. */
  isEmpty?: (content: Content) => boolean;
  /** All that she has only begun ends with the form, unless the application ends first. */
  isBrief?: boolean;
};

type Own<Content> = {
  /** What is shown while nothing waits: a free form, or one that stays filled in once it is sent. */
  content: Content;
  /** The latest that she has written in this opening. */
  written?: Content;
  /** It has handed over what stood there, and is closing. */
  isOver?: boolean;
};

/**
 * What stands in the form with this name: the oldest content that waits under it. So it outlives its
 * screen and the application, and every form of that name shows it. When it is sent or deleted, the
 * next one follows, such as what could not be sent meanwhile.
 */
export function useDraft<Content>({
  form,
  shape,
  blank,
  isFree,
  isEmpty = isFree,
  isBrief = false,
}: Form<Content>) {
  const [own] = useState<Own<Content>>({content: blank});
  const see = () => (own.isOver ? undefined : seeUnsent<Content>(form, shape)) ?? own.content;
  const content = useSyncExternalStore(onUnsentChanged, see);
  const read = useLatestCallback(see);

  const isOpen = useIsOpen();
  const change = useLatestCallback((edit: (content: Content) => Content) => {
    // A photo may come after she has left, or logged out.
    if (!isOpen() || own.isOver) return;
    const next = edit(read());
    own.content = isFree(next) ? next : blank;
    own.written = next;
    if (isFree(next)) takeUnsent(form, shape);
    else changeUnsent(form, shape, next, isBrief ? own : undefined);
  });

  const begin = useLatestCallback(() => {
    // The device may have dropped the photo that was all of it.
    if (isFree(read())) takeUnsent(form, shape);
  });
  const end = useLatestCallback(() => {
    endWith(form, own);
    if (isEmpty(read())) takeUnsent(form, shape);
  });
  useEffect(() => {
    begin();
    return end;
  }, [begin, end]);

  /** This has been sent. The form may go on showing it, or what she has written there since. */
  const forget = useLatestCallback((sent: Content) => {
    // An iPhone may have corrected its last word meanwhile, as the keyboard closed.
    const found = withdrawUnsent(form, one => one === sent || one === own.written);
    own.content = (found ?? sent) as Content;
  });

  return {
    content,
    /** What stands there now, though it may not be drawn yet. */
    read,
    change,
    /** It waits until `forget`, also when the form closes. */
    keep: useLatestCallback(() => {
      if (!isFree(read())) changeUnsent(form, shape, read());
    }),
    forget,
    /** This is sent, and the form closes with it: what its field still tells changes nothing. */
    finish: useLatestCallback((sent: Content) => {
      own.isOver = true;
      forget(sent);
    }),
  };
}
