// The lucky wheel is a page of the service: it takes the points and draws the prize there, and
// tells the application what came of it.
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import type {SpinWheelResult} from '@/api/loyalty/records';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {readTotal} from '@/components/loyalty/claimPoints';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {WebPage} from '@/components/WebPage';
import {identityHeaders} from '@/components/WebPage/identityHeaders';
import type {PageMessage} from '@/components/WebPage/messages';
import {EVENT} from '@/config/constants/events';
import {URL_WEBVIEW} from '@/config/constants/web';
import {requireLogin} from '@/navigation';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {showAlert} from '@/platform/alert';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {getLoyaltyListUser, getTotalPointLoyalty} from '@/store/loyalty/actions';
import {Dimens} from '@/utils/scaling';
import {GOLDS} from './golds';

const WHEEL = new URL(URL_WEBVIEW.wheel);

export function WheelSpinWeb() {
  const dispatch = useDispatch();
  const {componentId} = useNavigationContext();
  const [headers] = useState(() => identityHeaders(WHEEL.href));
  const [hasFailed, setHasFailed] = useState(false);
  const [isTotalOld, setIsTotalOld] = useState(false);

  // On Android a private page wipes the cookies of all pages, so the next one has to sign in anew.
  useEffect(() => {
    Storage.synchronizing = false;
  }, []);

  function award(prize: SpinWheelResult) {
    dispatch(getTotalPointLoyalty({getTotalPoint: prize.point ?? 0}));
    dispatch(getLoyaltyListUser.request({isLoadMore: true}));
    Services.EventEmitter.emit(EVENT.reloadSpinWheel);
    const won = {data: prize, referCouponId: prize.id ?? 0};
    showWhenFree(componentId, Screens.ModalWheelSpinSuccess, won);
  }

  const renewTotal = async () => setIsTotalOld(!(await readTotal()));
  useRetryOnReturn(isTotalOld, renewTotal);

  function onMessage({type, data}: PageMessage, origin: string) {
    if (origin !== WHEEL.origin) return;
    if (type === 'spinWheelSuccess' && data) award(data);
    if (type === 'notEnoughPoints') showWhenFree(componentId, Screens.ModalWheelSpinFail);
    if (type === 'spinWheelFail') {
      requireLogin(() => showAlert({message: 'Hệ thống đang bận bạn hãy thử lại sau.'}));
    }
    if (type === 'notEnoughPoints' || type === 'spinWheelFail') {
      // Another device, or a spin whose answer was lost, may have spent points and won a prize.
      renewTotal();
      Services.EventEmitter.emit(EVENT.reloadSpinWheel);
    }
  }

  return (
    <LinearGradient colors={[GOLDS[0], GOLDS[1]]} style={styles.area}>
      {hasFailed ? (
        <LoadFailed onRetry={() => setHasFailed(false)} />
      ) : (
        <WebPage
          uri={WHEEL.href}
          title="Vòng quay may mắn"
          headers={headers}
          cache="fresh"
          isPrivate
          isEmbedded
          isClearOfBar
          // The user's token must not follow a link or a redirect.
          shouldLoad={({url}) => url === WHEEL.href}
          onLoadFailed={() => setHasFailed(true)}
          onMessage={onMessage}
        />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({area: {height: Math.max(Dimens.width + 40, 200)}});
