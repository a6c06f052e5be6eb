/*
 * Shows the buttons, like buttons and check boxes of the element kit in their various states. Two
 * small components hold state of their own, so that a tap visibly changes something; the other
 * samples are given fixed props and a handler that does nothing. The exported record maps the name
 * of a sample to a component, which the gallery mounts under that name.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {ActionButton, Button, CheckBox, LikeButton, PressableScale} from '@/components/elements';
import {Colors, Typography} from '@/theme';
import {Row} from '../Row';
import type {Section} from '../section';

/**
 * Lets an element look and feel enabled without anything following from the press.
 */
const nothing = () => {};

function CountingButton() {
  // The count is part of the title, so a press that does not get through shows as a number that
  // stands still.
  const [taps, setTaps] = useState(0);
  return <ActionButton title={`ĐÃ CHẠM ${taps} LẦN`} onPress={() => setTaps(taps + 1)} />;
}

function TickedBox() {
  // Starts ticked. The box gets its state from here, and each press hands it the opposite value.
  const [checked, setChecked] = useState(true);
  return (
    <CheckBox
      aria-label="Đồng ý"
      size={24}
      checked={checked}
      onPress={() => setChecked(!checked)}
    />
  );
}

/**
 * The gallery passes no props, so each entry has to fill in what its element needs.
 */
export const Buttons: Section = {
  ActionButton: CountingButton,
  'ActionButton, disabled': () => <ActionButton title="TIẾP TỤC" disabled />,
  'ActionButton, loading': () => <ActionButton title="TIẾP TỤC" loading />,
  'ActionButton, long title': () => (
    <ActionButton title="ĐẶT CÂU HỎI CÙNG CHUYÊN GIA DINH DƯỠNG" onPress={nothing} />
  ),
  Button: () => (
    <Row>
      <Button icon="ic-share" onPress={nothing} />
      <Button icon="ic-camera" label="Chụp ảnh" onPress={nothing} />
      <Button label="Xem tất cả" labelStyle={{color: Colors.primaryA500}} onPress={nothing} />
      <Button icon="ic-setting" iconColor={Colors.ink300} disabled />
    </Row>
  ),
  // The label may be a number or a text made ready beforehand, as 128 and 1.5K show.
  LikeButton: () => (
    <Row>
      <LikeButton onPress={nothing} />
      <LikeButton isLike label={128} onPress={nothing} />
      <LikeButton isLike disabled size={18} label="1.5K" />
      <LikeButton size={48} iconColor={Colors.ink400} onPress={nothing} />
    </Row>
  ),
  CheckBox: () => (
    <Row>
      <TickedBox />
      <CheckBox aria-label="Nhỏ" />
      <CheckBox aria-label="Nhỏ, đã chọn" checked />
      <CheckBox aria-label="Vuông" size={24} borderRadius={6} checked disabled />
    </Row>
  ),
  // The padding and the background make the shrinking area visible.
  PressableScale: () => (
    <PressableScale
      onPress={nothing}
      style={{padding: 24, borderRadius: 14, backgroundColor: Colors.primaryB50}}
    >
      <Text style={[Typography['14m'], {color: Colors.ink900}]}>Chạm và giữ để thu nhỏ</Text>
    </PressableScale>
  ),
};
