import {fireEvent, render, screen} from '@testing-library/react';
import {handleLinkDirect} from '@/navigation/routing/handleLinkDirect';
import {Html} from './Html';

jest.mock('@/navigation/routing/handleLinkDirect', () => ({
  handleLinkDirect: jest.fn(() => false),
}));

it.each([
  'https://vemalo.example/question/show/123.html?a=1',
  '/question/show/123.html',
  'https://vemalo.example/giam-50%',
])(
  'hands the pressed link %s on and opens nothing itself',
  async url => {
    jest.mocked(handleLinkDirect).mockClear();
    render(<Html html={`<p>Xem <a href="${url}">bài viết</a></p>`} />);
    const link = await screen.findByText('bài viết', undefined, {timeout: 20_000});
    expect(link.closest('[href]')).toBeNull();
    fireEvent.click(link);
    fireEvent.keyDown(link, {key: 'Enter'});
    expect(jest.mocked(handleLinkDirect).mock.calls).toEqual([[{url}], [{url}]]);
  },
  30_000,
);

it('draws nothing for an empty fragment', () => {
  expect(render(<Html html="" />).container.innerHTML).toBe('');
});
