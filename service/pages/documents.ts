// Pages to read.
import {html, page} from './layout';

/**
 * Each section is a pair of heading and text. Both are plain text: html escapes them, so a tag
 * written here would appear as characters on the page.
 */
type Document = {title: string; sections: [title: string, text: string][]};

/**
 * The key is the path of the page, with its leading slash. Adding an entry is enough to add a page
 * to documentPages; changing a key changes the address, so links to it have to follow.
 */
const documents: Record<string, Document> = {
  '/terms': {
    title: 'Điều khoản sử dụng',
    sections: [
      [
        'Tài khoản',
        'Mỗi người dùng một tài khoản và tự giữ mã đăng nhập của mình. Vemalo không bao giờ gọi điện để hỏi mã.',
      ],
      [
        'Nội dung',
        'Mẹ giữ quyền với những gì mình viết. Bài viết cần tôn trọng người khác và không có nội dung quảng cáo trá hình.',
      ],
      [
        'Sức khoẻ',
        'Lời khuyên trong cộng đồng không thay thế việc khám bệnh. Khi khẩn cấp, hãy gọi 115 hoặc đến cơ sở y tế gần nhất.',
      ],
    ],
  },
  '/policy': {
    title: 'Chính sách quyền riêng tư',
    sections: [
      [
        'Thông tin được lưu',
        'Số điện thoại, tên, ngày dự sinh hoặc ngày sinh của bé, và những gì mẹ đăng trong cộng đồng.',
      ],
      [
        'Dùng để làm gì',
        'Để gợi ý nội dung đúng tuần thai và tháng tuổi của bé. Thông tin không được bán cho bên thứ ba.',
      ],
      [
        'Quyền của mẹ',
        'Mẹ có thể xem, sửa hoặc xoá thông tin của mình bất cứ lúc nào trong phần Cài đặt.',
      ],
    ],
  },
  '/tro-giup-khoa-hoc': {
    title: 'Hỗ trợ khoá học',
    sections: [
      [
        'Kích hoạt',
        'Mẹ mở Cài đặt, chọn “Xác thực số điện thoại” rồi nhập số đã dùng khi đặt hàng.',
      ],
      [
        'Không xem được bài',
        'Mẹ thử đóng ứng dụng rồi mở lại. Nếu vẫn chưa được, gọi tổng đài trong phần Cài đặt.',
      ],
    ],
  },
};

/**
 * The sections keep their order, and each text becomes one paragraph, so a line break inside a
 * text would show as a space. The inner html results are joined without being escaped a second
 * time.
 */
const documentPage = ({title, sections}: Document) =>
  page({
    title,
    body: html`${sections.map(([name, text]) => html`<h2>${name}</h2><p>${text}</p>`)}`,
  });

/**
 * Rendered once when the module loads, into pairs of path and finished page. The pages are thus
 * the same for every reader and cannot depend on a request or its origin.
 */
export const documentPages: [path: string, content: string][] = Object.entries(documents).map(
  ([path, document]) => [path, documentPage(document)],
);

/** Any other link of the web site, such as /cam-nang/cho-be-ngu-ngon.html. */
export const articlePage = page({
  title: 'Cẩm nang của mẹ',
  body: html`<p>Mỗi em bé một khác. Mẹ cứ đi theo nhịp của con, thử từng chút một và ghi lại điều gì hợp với nhà mình.</p>
    <p>Còn điều gì băn khoăn, mẹ hãy hỏi các bác sĩ và những mẹ khác trong cộng đồng nhé.</p>`,
});
