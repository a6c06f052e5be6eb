import {useState} from 'react';
import {Keyboard, StyleSheet, TextInput} from 'react-native';
import {useDispatch} from 'react-redux';
import {useDraft} from '@/components/hooks/useDraft';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import {type ScreenProps, showToast} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {seeUnsent} from '@/session/unsent';
import type {AppDispatch} from '@/store';
import {sendFeedBackCart} from '@/store/cart/orders';
import {Colors, Typography} from '@/theme';
import {SOMETHING_FAILED} from '../frame/messages';
import {QUESTION, SelectionBox} from './SelectionBox';

const SHAPE = {selection: 0, feedbackText: ''};

const tellFailed = () => showToast({message: SOMETHING_FAILED});

/** Asks whether buying was a pleasure. It closes without waiting for the service. */
export function FeedBackCartModal({
  componentId,
  orderId,
  ...props
}: ScreenProps<typeof Screens.FeedBackCartModal>) {
  const dispatch = useDispatch<AppDispatch>();
  const [isClosing, setIsClosing] = useState(false);
  const form = `feedback on order ${orderId}`;
  const first = props.selection ?? 1;
  // An answer that was still on its way stays chosen here when it arrives: she may add why.
  const [begun] = useState(() => seeUnsent<typeof SHAPE>(form, SHAPE)?.selection ?? first);
  const draft = useDraft({
    form,
    shape: SHAPE,
    blank: {selection: begun, feedbackText: ''},
    isFree: ({selection, feedbackText}) => selection === first && feedbackText === '',
    isBrief: true,
  });
  const {selection, feedbackText} = draft.content;

  function close() {
    setIsClosing(true);
    Keyboard.dismiss();
    closeModal(componentId);
  }

  function thank() {
    draft.forget(draft.content);
    showToast({message: 'Gửi góp ý thành công!', position: 'bottom'});
  }

  function send() {
    if (!isClosing) {
      draft.keep();
      dispatch(sendFeedBackCart(orderId, selection, feedbackText, thank, tellFailed));
    }
    close();
  }

  return (
    <Dialog
      label={QUESTION}
      onPressBackdrop={close}
      buttons={[
        {title: 'Đóng', isSecondary: true, onPress: close},
        {title: 'Gửi góp ý', enabledColor: Colors.primaryA500, onPress: send},
      ]}
    >
      <SelectionBox
        selection={selection}
        onSelection={selection => draft.change(all => ({...all, selection}))}
      />
      <TextInput
        multiline
        blurOnSubmit
        aria-label="Góp ý"
        value={feedbackText}
        onChangeText={feedbackText => draft.change(all => ({...all, feedbackText}))}
        onSubmitEditing={send}
        placeholder={
          selection === 1 ? 'Điều gì khiến bạn hài lòng ?' : 'Điều gì khiến bạn không hài lòng ?'
        }
        placeholderTextColor={Colors.ink400}
        autoCorrect={false}
        clearButtonMode="while-editing"
        returnKeyType="send"
        style={styles.field}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  field: {
    ...Typography['14r'],
    height: 80,
    padding: 12,
    borderRadius: 8,
    textAlignVertical: 'top',
    color: Colors.ink900,
    backgroundColor: Colors.gray6,
    outlineColor: Colors.primaryA500,
  },
});
