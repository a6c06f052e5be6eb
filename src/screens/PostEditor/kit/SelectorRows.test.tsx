/*
 * Finds each row by its accessible name, as a screen reader would say it. Chosen names come
 * trimmed and joined, and an empty choice gives the invitation. Content type 9 has no name in the
 * list and leaves the bare label, whereas 0 counts as nothing chosen.
 */
import {screen} from '@testing-library/react';
import {renderScreen} from '@/testing/renderScreen';
import {PostEditorAttachments, PostEditorContentType, PostEditorTopics} from './SelectorRows';

const press = () => {};

it.each([
  [
    'Chủ đề: #Ăn dặm, #Ngủ',
    <PostEditorTopics
      key=""
      selectedTopics={[{name: ' Ăn dặm '}, {name: 'Ngủ '}]}
      onPressTopics={press}
    />,
  ],
  [
    'Chọn sản phẩm...',
    <PostEditorAttachments key="" attachments={[]} onPressAttachments={press} />,
  ],
  [
    'Loại nội dung: Đánh giá',
    <PostEditorContentType key="" contentType={4} onPressContentType={press} />,
  ],
  ['Loại nội dung:', <PostEditorContentType key="" contentType={9} onPressContentType={press} />],
  [
    'Chọn loại nội dung...',
    <PostEditorContentType key="" contentType={0} onPressContentType={press} />,
  ],
])('reads "%s"', (name, row) => {
  renderScreen(row);
  expect(screen.getByRole('button', {name})).toBeTruthy();
});
