/*
 * Asks for a lesson's playing address and turns the answer into state: undefined while waiting, an
 * object with `cdn` on success, an empty one on failure. A failure also alerts the user and, after
 * a pause, hands `find` to the player so that it can ask again.
 */
import {type RefObject, useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {Id} from '@/api/records';
import {playFailureText} from '@/components/course/watching';
import type {ContextVideo} from '@/components/video/ContextVideo';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {alertWhenFree} from '@/navigation/showWhenFree';
import {getCourseLessonVideo} from '@/store/courses/actions';

const RELOAD_AFTER = 1500;

/** Asks where the lesson's video plays once the lesson is there. It is undefined until the answer. */
export function useVideoAddress(
  /** Nothing is asked while this is undefined; null stands for a lesson without a post. */
  postId: number | null | undefined,
  vemaloCourseId: Id | undefined,
  player: RefObject<ContextVideo | null>,
) {
  const dispatch = useDispatch();
  const {componentId} = useNavigationContext();
  const [address, setAddress] = useState<{cdn?: string}>();

  useEffect(() => {
    if (postId === undefined) return;
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout>;
    function fail(code?: unknown) {
      // A refusal can arrive after the cleanup. It must not alert then, nor start a timer that no
      // cleanup would clear.
      if (!isOpen) return;
      setAddress({});
      alertWhenFree(componentId, {title: 'Thông báo', message: playFailureText(code)});
      timer = setTimeout(() => player.current?.enableReload(find), RELOAD_AFTER);
    }
    function find() {
      // A null post, or a course id such as 0 or 'abc', fails here without a request.
      if (!postId || !vemaloCourseId || !Number(vemaloCourseId)) return fail();
      dispatch(
        getCourseLessonVideo.request({
          postId,
          vemaloCourseId,
          // An answer without an address fails without a code, so the alert shows the general
          // text.
          callbackSuccess: data => (data?.cdn ? setAddress({cdn: data.cdn}) : fail()),
          callbackError: fail,
        }),
      );
    }
    find();
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [dispatch, componentId, postId, vemaloCourseId, player]);

  return address;
}
