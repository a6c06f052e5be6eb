// The name, the phone number and the introduction are changed alike, each by its own rules.
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {setUserProperties} from '@/platform/analytics';
import {isPhoneNumber, plainPhone} from '@/utils/validators';
import {EditField, type FieldRules} from './EditField';

const LONGEST_NAME = 24;

const NAME: FieldRules = {
  field: 'name',
  title: 'Tên người dùng',
  hint: 'Tên dài 2 - 24 ký tự, không chứa ký tự đặc biệt @<>',
  input: {maxLength: LONGEST_NAME},
  faultOf(name) {
    if (name.length < 2 || name.length > LONGEST_NAME) return 'Tên từ 2 - 24 kí tự';
    if (/[@<>]/.test(name)) return 'Tên không được chứa kí tự đặc biệt!';
  },
  successMessage: 'Đổi tên thành công!',
};

const PHONE: FieldRules = {
  field: 'phone',
  title: 'Số điện thoại',
  hint: 'Nhập số điện thoại của bạn',
  input: {inputMode: 'tel'},
  plain: plainPhone,
  looksRight: isPhoneNumber,
  onSaved: phone => setUserProperties({user_phone: phone || null}),
  successMessage: 'Đổi số điện thoại thành công!',
};

const INTRODUCTION: FieldRules = {
  field: 'about',
  title: 'Giới thiệu',
  hint: 'Viết giới thiệu ngắn về bản thân',
  input: {multiline: true, maxLength: 150},
  successMessage: 'Đổi giới thiệu thành công!',
};

export const EditName = (props: ScreenProps<typeof Screens.EditName>) => (
  <EditField {...props} rules={NAME} value={props.name} />
);

export const EditPhone = (props: ScreenProps<typeof Screens.EditPhone>) => (
  <EditField {...props} rules={PHONE} value={props.phone} />
);

export const EditIntroduction = (props: ScreenProps<typeof Screens.EditIntroduction>) => (
  <EditField {...props} rules={INTRODUCTION} value={props.introduction} />
);
