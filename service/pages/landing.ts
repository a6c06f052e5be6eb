// The offer page at the end of the onboarding and of courses. Its buttons tell the application
// what to do next.
import {pictureUrl} from '../records';
import {HAND_OVER, handedOver} from './handOver';
import {html, page} from './layout';

/**
 * icons is one string handed to pictureUrl twice, as a square for cards that link to the page and
 * as a wide picture at its top.
 */
type Offer = {title: string; icons: string; intro: string; points: string[]};

/** By path. */
export const offers: Record<string, Offer> = {
  '/cham-soc-thai-ky': {
    title: 'Chăm sóc thai kỳ cùng bác sĩ',
    icons: 'pregnant-woman-light+two-hearts',
    intro: 'Mỗi ngày 10 phút, theo đúng tuần thai của mẹ.',
    points: [
      'Bài học ngắn từ bác sĩ Sản phụ khoa',
      'Nhạc, truyện và bài tập thai giáo',
      'Hỏi đáp với chuyên gia',
    ],
  },
  '/cham-soc-be': {
    title: 'Chăm sóc bé 0-1 tuổi',
    icons: 'baby-light+teddy-bear',
    intro: 'Ăn, ngủ và chơi theo đúng tháng tuổi của con.',
    points: [
      'Bài học ngắn từ bác sĩ Nhi khoa',
      'Trò chơi phát triển giác quan mỗi ngày',
      'Lịch ăn dặm từng tuần',
    ],
  },
  '/lay-lai-voc-dang': {
    title: 'Lấy lại vóc dáng sau sinh',
    icons: 'running-shoe+seedling',
    intro: 'Những bài tập nhẹ, làm được khi con ngủ trưa.',
    points: ['Khởi động từ 6 tuần sau sinh', 'Thực đơn đủ sữa cho con', 'Cùng tập với các mẹ khác'],
  },
};

/**
 * url is given by the caller and goes into the messages of the skip and continue buttons. The
 * form's own message takes location.href from the browser instead.
 */
type Options = {offer: Offer; origin: string; url: string};

/**
 * The messages are JSON inside an attribute: html escapes their quotes, the browser restores them,
 * and the layout's click handler parses and sends them. The skip button needs type="button", or a
 * tap would also submit the form and ask for a phone number. The browser checks the number before
 * onsubmit runs: a 0 and nine more digits, as in 0912345678. handOver then hides the form, shows
 * the closing block and focuses its first button, the one that continues into the application.
 */
export const landingPage = ({offer, origin, url}: Options): string =>
  page({
    title: offer.title,
    picture: pictureUrl(origin, offer.icons, 'square'),
    body: html`<img src="${pictureUrl(origin, offer.icons, 'wide')}" alt="" width="1080" height="720">
      <p style="margin-top:12px">${offer.intro}</p>
      <ul>${offer.points.map(point => html`<li>${point}</li>`)}</ul>
      <form><label for="phone">Số điện thoại để nhận lịch học</label>
        <input id="phone" type="tel" inputmode="tel" autocomplete="tel" pattern="0[0-9]{9}" required>
        <button>Học thử miễn phí</button>
        <button type="button" class="plain"
          data-message="${JSON.stringify({type: 'skipOnBoarding', data: {url}})}">Để sau</button></form>
      ${handedOver(
        'Lịch học sẽ đến sau khi Vemalo nhận được đăng ký của mẹ.',
        html`<button data-message="${JSON.stringify({type: 'pressNextThankYouPage', data: {url}})}">
          Vào ứng dụng</button>`,
      )}`,
    script: `${HAND_OVER}
form.onsubmit = event => {
  event.preventDefault();
  handOver({type: 'submitOnBoarding', data: {url: location.href, phone: phone.value}});
};`,
  });
