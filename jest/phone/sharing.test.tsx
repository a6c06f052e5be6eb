// What a phone can make a picture of.
import {render} from '@testing-library/react-native/pure';
import {createRef} from 'react';
import {View} from 'react-native';
import {COURSE_SHARE_TYPE} from '@/config/constants/courses';
import {captureView} from '@/platform/viewCapture';
import {renderShareComponent} from '@/screens/Exercises/ShareCourse/cards';
import {Storage} from '@/session/Storage';

it.each(Object.values(COURSE_SHARE_TYPE))('captures the card of a shared %s', async type => {
  Storage.user = {id: 1, avatar: 'https://vemalo.vn/ha.jpg'};
  const card = createRef<View>();
  render(<View ref={card}>{renderShareComponent(type, {})}</View>);
  await expect(captureView(card)).resolves.toMatchObject({width: 320});
});
