import {fireEvent, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {ScrollableTabBar} from './ScrollableTabBar';
import {tabScrollTarget} from './tabScroll';

jest.mock('@/utils/scaling', () => ({Dimens: {width: 390}, scale: (size: number) => size}));

const place = (left: number, width: number) => ({left, right: left + width, width});

it.each([
  ['stays while the tab is not measured', 3, undefined, 300, undefined],
  ['goes to the start for the first two tabs', 1, place(200, 100), 300, 0],
  ['centres a tab beyond the first half', 4, place(400, 100), 300, 300],
  ['goes to the start for a tab within the first half', 2, place(80, 40), 300, 0],
  ['goes by the window while the bar is not measured', 2, place(2000, 40), undefined, 1805],
])('%s', (_, index, tab, barWidth, target) => {
  expect(tabScrollTarget(index, tab, barWidth)).toBe(target);
});

const data = [{title: 'Một'}, {title: 'Hai'}];

it('reports a tapped tab once and leaves the active one to its caller', () => {
  const onChangeTab = jest.fn();
  render(<ScrollableTabBar data={data} activeTabIndex={0} onChangeTab={onChangeTab} />);
  fireEvent.click(screen.getByText('Hai'));
  fireEvent.click(screen.getByText('Hai'));
  expect(onChangeTab.mock.calls).toEqual([[data[1], 1]]);
  expect(screen.getByRole('tab', {selected: true}).textContent).toBe('Một');
});

it('draws nothing without tabs, and the content of its caller in place of the titles', () => {
  const {container, rerender} = render(<ScrollableTabBar data={[]} activeTabIndex={0} />);
  expect(container.innerHTML).toBe('');
  rerender(
    <ScrollableTabBar
      data={data}
      activeTabIndex={1}
      renderTab={(item, index, isActive) => <Text>{`${index}${item.title}${isActive}`}</Text>}
    />,
  );
  expect(container.textContent).toBe('0Mộtfalse1Haitrue');
});
