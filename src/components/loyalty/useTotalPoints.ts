/*
 * Both hooks share `state.loyalty.totalPoints`: one writes it out for display, the other fetches
 * it while it is missing and dispatches it, which makes the first show the number.
 */
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {fetchInfoLoyalty} from '@/api/loyalty/requests';
import {LOCATION_LOYALTY} from '@/config/constants/ads';
import type {RootState} from '@/store';
import {getTotalPointLoyalty} from '@/store/loyalty/actions';
import {formatNumber} from '@/utils/numbers';

/** The user's learning points, written as they are shown: "1.250". */
export function useTotalPoints() {
  const total = useSelector((state: RootState) => state.loyalty.totalPoints);
  // Only a missing total gives the dash; 0 is a real total and is formatted.
  return total == null ? '—' : formatNumber(total, 3);
}

/** A lesson may be opened before a banner has told the total. */
export function useFirstTotal(isShown: boolean) {
  const dispatch = useDispatch();
  const isMissed = useSelector((state: RootState) => isShown && state.loyalty.totalPoints == null);

  useEffect(() => {
    if (!isMissed) return;
    let isWanted = true;
    fetchInfoLoyalty(LOCATION_LOYALTY.Course)
      .catch(() => undefined)
      .then(info => {
        if (isWanted && info) dispatch(getTotalPointLoyalty({getTotalPoint: info.totalPoints}));
      });
    // Also runs when a total arrives from elsewhere, since that turns `isMissed` false; the late
    // answer is then dropped and can't overwrite it.
    return () => {
      isWanted = false;
    };
  }, [isMissed, dispatch]);
}
