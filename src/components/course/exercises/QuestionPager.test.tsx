/*
 * Drives a real pager of three pages whose check button turns the page at once, so the next button
 * appears under the same finger. Each tap gets its own time of touch and time of handling, to show
 * that a late handled second tap is still dropped.
 */
import {createEvent, fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {renderScreen} from '@/testing/renderScreen';
import {QuestionPager} from './QuestionPager';
import {ButtonNextResource} from './questions/ButtonNextResource';

const checked = jest.fn();

function Exercise() {
  const [page, setPage] = useState(0);
  return (
    <QuestionPager
      count={3}
      activeTab={page}
      changeTab={setPage}
      action={{label: 'Nộp bài', onPress() {}}}
      renderPage={(index, isActive) =>
        isActive && (
          <ButtonNextResource
            exerciseType={1}
            onPressCheck={() => {
              // Records which page was checked, so a tap that slips through would show up as a 1.
              checked(index);
              setPage(index + 1);
            }}
          />
        )
      }
    />
  );
}

it('takes a double tap on "Kiểm tra" for one, although the next page shows by then', () => {
  renderScreen(<Exercise />);
  function tapAt(timeStamp: number, handledAt: number) {
    jest.spyOn(performance, 'now').mockReturnValue(handledAt);
    const button = screen.getByRole('button', {name: 'Kiểm tra'});
    const tap = createEvent.click(button);
    // An event's timeStamp is read-only, so an own property is laid over it.
    Object.defineProperty(tap, 'timeStamp', {value: timeStamp});
    fireEvent(button, tap);
  }
  tapAt(1000, 1010);
  // Touched 240 ms after the first tap but handled 490 ms after it.
  tapAt(1240, 1500);
  expect(checked.mock.calls).toEqual([[0]]);
  // Touched 540 ms after the first, it counts and checks page 1.
  tapAt(1540, 1850);
  expect(checked.mock.calls).toEqual([[0], [1]]);
  jest.restoreAllMocks();
});
