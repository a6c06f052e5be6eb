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
  /** What is shown while nothing waits: a free form, or one that stays filled in once it is sent. */
  const [own] = useState({content: blank});
  const see = () => seeUnsent<Content>(form, shape) ?? own.content;
  const content = useSyncExternalStore(onUnsentChanged, see);
  const read = useLatestCallback(see);

  const isOpen = useIsOpen();
  const change = useLatestCallback((edit: (content: Content) => Content) => {
    // A photo may come after she has left, or logged out.
    if (!isOpen()) return;
    const next = edit(read());
    own.content = isFree(next) ? next : blank;
    if (isFree(next)) takeUnsent(form, shape);
    else changeUnsent(form, shape, next, isBrief ? own : undefined);
  });

  const end = useLatestCallback(() => {
    endWith(form, own);
    if (isEmpty(read())) takeUnsent(form, shape);
  });
  useEffect(() => end, [end]);

  return {
    content,
    /** What stands there now, though it may not be drawn yet. */
    read,
    change,
    /** It waits until `forget`, also when the form closes. */
    keep: useLatestCallback(() => {
      if (!isFree(read())) changeUnsent(form, shape, read());
    }),
    /** This has been sent. The form may go on showing it, or what she has written there since. */
    forget: useLatestCallback((sent: Content) => {
      own.content = sent;
      withdrawUnsent(form, one => one === sent);
    }),
  };
}
