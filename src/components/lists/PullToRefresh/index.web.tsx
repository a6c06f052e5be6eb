import {type CSSProperties, type ReactNode, useEffect, useEffectEvent, useRef} from 'react';
import {ActivityIndicator} from 'react-native';
import {Colors} from '@/theme';
import {listenToPull} from './listenToPull';
import type {PullToRefreshProps} from './types';

/** How far the list has to come down, and where it waits while it is read. */
const READY = 56;
const FARTHEST = 120;

/** The list follows less and less. */
const placeAfter = (distance: number) => FARTHEST * (1 - Math.exp(-distance / FARTHEST));

/** A browser's list knows no pull of its own. The list puts this around its scrolled element. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  children,
}: PullToRefreshProps & {children?: ReactNode}) {
  const frame = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);

  const move = (place: number, transition: string) => {
    if (!content.current) return;
    content.current.style.transition = transition;
    content.current.style.transform = place > 0 ? `translateY(${place}px)` : '';
  };
  const rest = useEffectEvent(() => move(refreshing ? READY : 0, 'transform 200ms ease-out'));
  const release = useEffectEvent((distance: number) => {
    if (placeAfter(distance) >= READY && !refreshing) onRefresh();
    rest();
  });
  const follow = useEffectEvent((distance: number) => move(placeAfter(distance), 'none'));

  // biome-ignore lint/correctness/useExhaustiveDependencies: goes to its place when that changes
  useEffect(() => rest(), [refreshing]);
  useEffect(() => {
    if (!frame.current) return;
    return listenToPull(frame.current, {
      onMove: distance => follow(distance),
      onRelease: distance => release(distance),
    });
  }, []);

  return (
    <div ref={frame} style={styles.frame}>
      <div style={styles.spinner} aria-hidden={!refreshing}>
        <ActivityIndicator
          aria-label="Đang tải"
          animating={refreshing}
          hidesWhenStopped={false}
          color={Colors.brandA}
        />
      </div>
      <div ref={content} style={styles.content}>
        {children}
      </div>
    </div>
  );
}

const column: CSSProperties = {display: 'flex', flexDirection: 'column', minHeight: 0, flex: 1};

const styles: Record<string, CSSProperties> = {
  frame: {...column, position: 'relative', overflow: 'hidden', backgroundColor: Colors.ink50},
  spinner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: READY,
    display: 'grid',
    placeItems: 'center',
  },
  content: {...column, position: 'relative', backgroundColor: Colors.white500},
};
