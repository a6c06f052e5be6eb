import {useEffect, useState} from 'react';
import {shallowEqual, useDispatch, useSelector} from 'react-redux';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {useToday} from '@/session/today';
import type {RootState} from '@/store';
import {type BubblePlace, getFeedBubbleAds} from '@/store/feed/bubble';
import {isLink} from '@/utils/validators';
import {FloatingAd} from './FloatingAd';

/**
 * Asks for the ads of a place when it appears, and each day anew: the floating one it shows itself,
 * over the screen that places it, and the bubble of the day opens by itself.
 */
export function FloatingAds({position, location}: BubblePlace) {
  const dispatch = useDispatch();
  const {componentId} = useNavigationContext();
  const ad = useSelector(({bubble}: RootState) => bubble.floatingAds, shallowEqual);
  const [isClosed, setIsClosed] = useState(false);
  const today = useToday();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has ads of its own
  useEffect(() => {
    dispatch(getFeedBubbleAds.request({componentId, location, position}));
  }, [dispatch, componentId, location, position, today]);

  if (isClosed || !ad || !isLink(ad.image)) return null;
  return <FloatingAd ad={ad} onClose={() => setIsClosed(true)} />;
}
