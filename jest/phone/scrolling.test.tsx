import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {ROW_HEIGHT, Wheel} from '@/components/elements/ItemPickDate/Wheel';

function Month() {
  const [month, setMonth] = useState(5);
  return <Wheel label="Tháng" choices={[4, 5, 6, 7]} value={month} onChange={setMonth} />;
}

it('a wheel stays under the thumb: both systems move it to a changed offset at once', () => {
  render(<Month />);
  const offset = () => screen.UNSAFE_getByType(ScrollView).props.contentOffset.y;
  expect(offset()).toBe(ROW_HEIGHT);
  const turned = {nativeEvent: {contentOffset: {x: 0, y: 2.6 * ROW_HEIGHT}}};
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), turned);
  expect(screen.getByRole('slider', {value: {now: 7}})).toBeOnTheScreen();
  expect(offset()).toBe(ROW_HEIGHT);
});
