import {describePage} from './describePage';
import {readHead as readInBrowser} from './readHead';

const {readHead: readOnPhone} = jest.requireActual<typeof import('./readHead')>('./readHead.ts');

describe.each([
  ['a browser', readInBrowser],
  ['a phone', readOnPhone],
])('in %s', (_place, readHead) => {
  const describeHtml = (html: string) => describePage(readHead(html), 'https://a.vn/sp/1');

  it('takes the shared title before the own one, and every shared picture with its address', () => {
    const page = `<html><head><title> Bình sữa &amp; n&uacute;m vú </title>
      <meta property="og:image" content="/1.jpg?a=1&amp;b=2"><meta name="og:image" content="https://b.vn/2.jpg">
      </head><body><svg><title>Giỏ hàng</title></svg></body></html>`;
    const images = ['https://a.vn/1.jpg?a=1&b=2', 'https://b.vn/2.jpg'];
    expect(describeHtml(page)).toEqual({title: 'Bình sữa & núm vú', images});

    const shared = page.replace('<head>', '<head><meta property="og:title" content="Bình sữa">');
    expect(describeHtml(shared).title).toBe('Bình sữa');
    expect(describeHtml('{"no": "page"}')).toEqual({title: undefined, images: []});
  });

  it('ends a title, its own and the shared one', () => {
    const long = 'a'.repeat(400_000);
    expect(describeHtml(`<title>${long}</title>`).title).toHaveLength(300);
    const shared = `<meta property="og:title" content="${long}">`;
    expect(describeHtml(shared).title).toHaveLength(300);
  });
});
