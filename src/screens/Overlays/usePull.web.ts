import {type RefObject, useEffect, useRef} from 'react';
import type {View} from 'react-native';
import type {GalleryRefType} from 'react-native-zoom-toolkit';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {listenToPull} from '@/components/lists/PullToRefresh/listenToPull';

/**
 * Lets the view that gets the returned ref follow a pull, and tells how far it went. The gallery
 * asks how fast a drag begins, which a browser can't say of a finger: it misses most pulls.
 */
export function usePull(
  gallery: RefObject<GalleryRefType | null>,
  onRelease: (distance: number) => void,
) {
  const frame = useRef<View>(null);
  const release = useLatestCallback(onRelease);

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const move = (place: number, transition: string) => {
      element.style.transition = transition;
      element.style.transform = place > 0 ? `translateY(${place}px)` : '';
    };
    const isZoomed = () => gallery.current?.getState().scale !== 1;
    return listenToPull(element, {
      onMove(distance) {
        // Less what the gallery has moved the picture, if it has noticed.
        if (!isZoomed()) move(distance - (gallery.current?.getState().translateY ?? 0), 'none');
      },
      onRelease(distance) {
        move(0, 'transform 200ms ease-out');
        if (!isZoomed()) release(distance);
      },
    });
  }, [gallery, release]);
  return frame;
}
