/*
 * Feeds the Html component three inputs: a product description with mixed tags, a run of links,
 * and an empty string.
 */
import {Html} from '@/components/elements';
import {settings} from '@/platform/settings';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

/**
 * Mixes a heading, a list, a picture, a mention and a link. That link is relative, while those
 * below carry the site's address in front.
 */
const description = `
<div>
  <h4>Sữa bầu vị vani, hộp 900 g</h4>
  <p>Dành cho mẹ mang thai và cho con bú. Bổ sung <b>axit folic</b>, sắt và canxi.</p>
  <ul><li>Pha 4 muỗng với 180 ml nước ấm</li><li>Uống 2 ly mỗi ngày</li></ul>
  <img src="${samplePictures.wide}" />
  <p>Hỏi thêm <a href="/question/show/123.html">trong bài viết này</a> cùng
  <span class="mention">@Bác sĩ Lan</span>.</p>
</div>`;

/** Each leads to a screen, to a page, or nowhere. */
const links = [
  '/question/show/123.html',
  '/question/show/123',
  '/club/view/Ten_cau_lac_bo/10196.html',
  '/answer/show/55/77',
  '/question/create',
  '/giam-50%',
].map(path => `<p><a href="${settings.mainWebSite}${path}">${path}</a></p>`);

/**
 * Html takes one string, so the link paragraphs are joined without a separator.
 */
export const HtmlBlock: Section = {
  Html: () => <Html html={description} />,
  'Html, links': () => <Html html={links.join('')} />,
  'Html, empty': () => <Html html="" />,
};
