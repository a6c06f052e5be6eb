import {render, screen} from '@testing-library/react';
import {ReportUserPost} from './ReportUserPost';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('react-redux', () => ({useDispatch: jest.fn()}));

it.each([
  ['a post without a title', 'question', 'none', ''],
  ['a comment with a mention', 'comment', 'Chào @[Lan]:user(2) nhé', 'Chào @Lan nhé'],
  ['a comment of that one word', 'comment', 'none', 'none'],
] as const)('names %s as the user reads it', (_what, type, title, shown) => {
  render(<ReportUserPost componentId="report" id={7} type={type} title={title} />);
  const [, named = ''] = screen.getByRole('dialog').textContent?.split(':') ?? [];
  expect(named.replace('Mô tả thêm', '')).toBe(shown);
});
