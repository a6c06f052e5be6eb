/*
 * Shows a practice's web page under two floating buttons, one to leave and one to say that it is
 * done. Finishing dispatches an action that carries two callbacks: on acceptance the event is
 * logged, the screen closes and then the opener hears the mark; on failure the reason is shown and
 * the button works again. Two refs remember the sending and the closing under way, so that
 * repeated presses start neither twice.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {toldReason} from '@/api/envelope';
import type {PracticeVerdict} from '@/api/practice/records';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {PracticeWebView} from '@/components/course/exercises/PracticeWebView';
import {Button} from '@/components/elements/Button';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {isLogin, showLogin} from '@/navigation/guards';
import {showToast} from '@/navigation/modals';
import type {Screens} from '@/navigation/Screens';
import {setCompletePractice} from '@/store/practice/actions';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import {SUBMIT_FAILED} from './Detail/completion';

/** A practice that is a web page to read and to listen to. The user says when it is done. */
export function ArticleAudio({
  componentId,
  uri,
  practiceId,
  courseId,
  courseStatus,
  onSubmitCallback,
}: ScreenProps<typeof Screens.DailyPracticeArticleAudio>) {
  const dispatch = useDispatch();
  const {top, bottom} = useSafeAreaInsets();
  // A ref, not state, so that a second press sees it at once, without waiting for a render. It
  // goes back to false only on failure: once accepted, the practice isn't sent again from here.
  const isSending = useRef(false);
  const closing = useRef<Promise<void>>(undefined);

  function close() {
    // The first call starts goBack and later ones get the same promise. If the user presses back
    // while the answer is on its way, onAccepted waits for that closing instead of going back a
    // second time.
    closing.current ??= goBack(componentId);
    return closing.current;
  }

  async function onAccepted({passed}: PracticeVerdict, mark: number) {
    logUserInfo(FIREBASE_LOG_EVENT.practiceSubmit, {
      ...practiceTraits(practiceId, courseId, courseStatus),
      percent_complete: String(mark),
    });
    // The opener is told after the closing has settled, so what it does with the mark doesn't run
    // while this screen is still going away.
    await close();
    onSubmitCallback?.(mark, passed);
  }

  function onFailed(reason?: unknown) {
    // Without this, one failed try would block every later press.
    isSending.current = false;
    showToast({message: toldReason(reason, SUBMIT_FAILED)});
  }

  function complete() {
    if (isSending.current) return;
    // Stands before the flag is set, so a guest who is sent to log in can press again afterwards.
    if (!isLogin()) return showLogin();
    isSending.current = true;
    dispatch(setCompletePractice(practiceId, onAccepted, onFailed));
  }

  return (
    <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}>
      <PracticeWebView uri={isLink(uri) ? uri : ''} />
      <View style={[styles.buttons, {top: top + 12}]}>
        <Button
          icon="ic-chevron-left"
          iconColor={Colors.white500}
          onPress={close}
          style={styles.back}
        />
        <Button
          label="Hoàn thành"
          onPress={complete}
          labelStyle={styles.label}
          style={styles.done}
        />
      </View>
    </View>
  );
}

/**
 * The row of buttons lies over the page from side to side; box-none lets touches between the two
 * buttons through to what is below.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  buttons: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  back: {width: 40, height: 40, borderRadius: 20, backgroundColor: '#00000066'},
  done: {height: 40, paddingHorizontal: 18, borderRadius: 20, backgroundColor: Colors.primaryA500},
  label: {...Typography['14b'], color: Colors.white500},
});
