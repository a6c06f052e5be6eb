import {Html} from '@/components/elements';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

const description = `
<div>
  <h4>Sữa bầu vị vani, hộp 900 g</h4>
  <p>Dành cho mẹ mang thai và cho con bú. Bổ sung <b>axit folic</b>, sắt và canxi.</p>
  <ul><li>Pha 4 muỗng với 180 ml nước ấm</li><li>Uống 2 ly mỗi ngày</li></ul>
  <img src="${samplePictures.wide}" />
  <p>Hỏi thêm <a href="/question/show/123.html">trong bài viết này</a> cùng
  <span class="mention">@Bác sĩ Lan</span>.</p>
</div>`;

export const HtmlBlock: Section = {
  Html: () => <Html html={description} />,
  'Html, empty': () => <Html html="" />,
};
