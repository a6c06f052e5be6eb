import {fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import type {CommentRecord} from '@/api/posts';
import {renderScreen} from '@/testing/renderScreen';
import {Comments} from './Comments';
import {useCommentList} from './useCommentList';

// The menu deletes at once.
jest.mock('./openCommentMenu', () => ({
  openCommentMenu: (_comment: unknown, onDelete: () => void) => onDelete(),
}));
jest.mock('@/navigation', () => ({showToast: jest.fn()}));
jest.mock('@/navigation/routing', () => ({directMentionAndTag: jest.fn()}));

/** The service sends three of the five replies. */
const start: CommentRecord[] = [
  {
    id: 1,
    content: 'Một',
    numberReply: 5,
    replies: [11, 12, 13].map(id => ({id, content: `${id}`})),
  },
  {id: 2, content: 'Hai'},
];

function Sheet() {
  const {comments, actions} = useCommentList(7, start);
  const [count, setCount] = useState(7);
  return (
    <>
      <h1>{count}</h1>
      {comments.map(comment => (
        <Comments
          key={comment.id}
          comment={comment}
          postId={7}
          actions={actions}
          onPressReply={() => {}}
          onDeleteComment={deleted => setCount(held => held - deleted)}
        />
      ))}
    </>
  );
}

it('leads to the other replies and counts them once, whichever are deleted', () => {
  renderScreen(<Sheet />);
  const seen = () => [
    screen.getByRole('heading').textContent,
    screen.queryByText(/^Xem thêm/)?.textContent,
  ];
  expect(seen()).toEqual(['7', 'Xem thêm 3 bình luận']);
  fireEvent.contextMenu(screen.getByText('11'));
  expect(seen()).toEqual(['6', 'Xem thêm 2 bình luận']);
  fireEvent.contextMenu(screen.getByText('Một'));
  expect(seen()).toEqual(['1', undefined]);
  expect(screen.getByText('Hai')).toBeTruthy();
});
