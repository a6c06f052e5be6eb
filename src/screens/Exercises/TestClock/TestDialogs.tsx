// The two questions that a test asks: whether to hand it in, and whether to pause it.
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {theme} from '@/theme';

/**
 * Both answers hand their callback to closeModal instead of calling it themselves. Since declining
 * is also what the cross and the backdrop do, onPressSkip must suit a user who just dismisses the
 * question.
 */
export function ModalSubmitTest(props: ScreenProps<typeof Screens.ModalSubmitTest>) {
  const {componentId, onSubmitTest, onPressSkip} = props;
  return (
    <TestDialog
      picture={require('@assets/imgs/lessonEnglish/img_modal_submit.webp')}
      title="Kết thúc bài tập"
      text={`${Storage.user?.name ?? ''}, Bạn có muốn nộp bài tập?`}
      decline={{title: 'Bỏ qua', onPress: () => closeModal(componentId, onPressSkip)}}
      confirm={{title: 'Nộp', onPress: () => closeModal(componentId, onSubmitTest)}}
    />
  );
}

/** The test is paused already when this opens. */
export function ModalStopTest({componentId, onPause}: ScreenProps<typeof Screens.ModalStopTest>) {
  // onPause switches the state rather than setting it, so a second quick press would pause the
  // test again; the debounce prevents that.
  const resume = usePressDebounce(() => {
    closeModal(componentId);
    onPause?.();
  });
  // Confirming only closes the dialog, because there is nothing left to pause. Declining resumes
  // the test, and so do the cross and a tap on the backdrop.
  return (
    <TestDialog
      picture={require('@assets/imgs/lessonEnglish/img_modal_stop_test.webp')}
      title="Dừng thời gian test?"
      text={`Hey ${Storage.user?.name ?? ''}, Bạn muốn tạm dừng bài test?`}
      decline={{title: 'Tiếp tục', onPress: resume}}
      confirm={{title: 'Tạm dừng', onPress: () => closeModal(componentId)}}
    />
  );
}

/**
 * One button of a dialog: its label and what a press does.
 */
type Answer = {title: string; onPress: () => void};

type TestDialogProps = Pick<ComponentProps<typeof Dialog>, 'picture' | 'title' | 'text'> & {
  /** The cross and a tap beside the sheet decline too. */
  decline: Answer;
  confirm: Answer;
};

/**
 * Gives both dialogs their common form: the declining button comes first and is secondary, the
 * confirming one has the primary color. The rest of the props goes to Dialog as it is.
 */
function TestDialog({decline, confirm, ...content}: TestDialogProps) {
  // The sheet reaches the bottom edge of the screen, so the inset is added as padding to keep the
  // buttons clear of the system's area there.
  const {bottom} = useSafeAreaInsets();
  return (
    <Dialog
      {...content}
      buttons={[
        {...decline, isSecondary: true},
        {...confirm, enabledColor: theme.PRIMARY_COLOR},
      ]}
      onPressBackdrop={decline.onPress}
      onPressClose={decline.onPress}
      cardStyle={[styles.sheet, {paddingBottom: bottom}]}
    />
  );
}

/**
 * Pins the card to the bottom across the full width; its lower corners are square because they
 * meet the screen's edge.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
});
