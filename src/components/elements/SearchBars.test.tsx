/*
 * Checks both search bars in a DOM: the delayed focus and the topic line of SearchBarV2, then the
 * clear button of SearchBarWhite. The first bar is tested under fake timers because its focus
 * waits for a timeout; the second focuses without a wait and runs on real ones.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {SearchBarV2} from './SearchBarV2';
import {SearchBarWhite} from './SearchBarWhite';

/**
 * It looks the input up anew at each call and gives null when there is none, so a test can also
 * assert its absence.
 */
const input = () => screen.queryByRole<HTMLInputElement>('textbox');

describe('SearchBarV2', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('focuses its input after the screen has slid in, unless it is gone by then', () => {
    const {unmount} = render(<SearchBarV2 searchText="" autoFocus />);
    // Steps of 599 and 1 ms enclose the delay of 600: no focus just before it, focus exactly at
    // it.
    act(() => jest.advanceTimersByTime(599));
    expect(document.activeElement).not.toBe(input());
    act(() => jest.advanceTimersByTime(1));
    expect(document.activeElement).toBe(input());
    unmount();

    // Unmounted before the delay has passed, the bar must leave no timer behind.
    render(<SearchBarV2 searchText="" autoFocus />).unmount();
    expect(jest.getTimerCount()).toBe(0);
  });

  it('shows a search in a topic as one line, which can be cleared', () => {
    const onClear = jest.fn();
    render(
      <SearchBarV2 searchText="sữa" searchTopic={{name: 'Ăn dặm'}} onPressClearSearch={onClear} />,
    );
    expect(screen.getByText(/^sữa/).textContent).toBe('sữa trong Ăn dặm');
    expect(input()).toBeNull();
    expect(screen.queryByText('Hủy')).toBeNull();
    // Without onPressBack the clear button is the only button, so the role alone finds it; a
    // second one would make this query throw.
    fireEvent.click(screen.getByRole('button'));
    expect(onClear).toHaveBeenCalledTimes(1);
  });
});

it('SearchBarWhite empties and focuses its input by the clear button, without a change', () => {
  const onChange = jest.fn();
  const onClear = jest.fn();
  render(
    <SearchBarWhite searchText="" onSearchTextChange={onChange} onPressClearSearch={onClear} />,
  );
  expect(screen.queryByLabelText('Xoá từ khoá')).toBeNull();
  fireEvent.change(input() as Element, {target: {value: 's'}});
  // The input loses its focus first, so that the later check proves the clear button gave it back.
  input()?.blur();
  fireEvent.click(screen.getByLabelText('Xoá từ khoá'));
  expect(input()?.value).toBe('');
  expect(document.activeElement).toBe(input());
  expect(onChange.mock.calls).toEqual([['s']]);
  expect(onClear).toHaveBeenCalledTimes(1);
});
