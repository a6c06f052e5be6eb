// The page on which a course is tried or ordered. Inside the application's own screens for it, the
// application does both; anywhere else the page does them by itself.
import type {Course} from '../domains/courses/data/courses';
import {inDong} from '../numbers';
import {pictureUrl} from '../records';
import {HAND_OVER, handedOver} from './handOver';
import {html, page} from './layout';

/** The catalogue's screen takes trials only, under another message. */
export type OfferShownBy = 'courseScreen' | 'catalogue' | 'anyone';

/**
 * shownBy decides the buttons, the block after the form and the script together; these three have
 * to fit each other.
 */
type Options = {course: Course; origin: string; shownBy: OfferShownBy};

/**
 * HAND_OVER comes first because it defines form and handOver. The message type is the value of the
 * button that submitted, so button values are part of the agreement with the application. next is
 * the button with that id, which the page contains only when shownBy is not "anyone".
 */
const BY_THE_APPLICATION = `${HAND_OVER}
const url = location.href;
form.onsubmit = event => {
  event.preventDefault();
  const {parentName, phone} = form.elements;
  handOver({type: event.submitter.value, data: {name: parentName.value, phone: phone.value, url}});
};
next.onclick = () => send({type: 'pressNextThankYouPage', data: {url}});`;

/**
 * Posts to the page's own path and expects the service's envelope back. The buttons are disabled
 * while it waits, so a second tap sends nothing. A failed request or a reply that is not JSON
 * becomes an empty object: its status is not 1, so the form stays with its input and the fallback
 * text appears. A refusal shows its msg instead.
 */
const BY_ITSELF = `
const [form] = document.forms;
form.onsubmit = async event => {
  event.preventDefault();
  const {parentName, phone} = form.elements;
  const wish = {type: event.submitter.value, name: parentName.value, phone: phone.value};
  const buttons = [...form.querySelectorAll('button')];
  const setSending = isSending => buttons.forEach(button => { button.disabled = isSending; });
  setSending(true);
  const reply = await fetch(location.pathname, {method: 'POST', body: JSON.stringify(wish),
    headers: {'Content-Type': 'application/json'}}).then(sent => sent.json()).catch(() => ({}));
  setSending(false);
  form.hidden = reply.status === 1;
  document.querySelector('[role=status]').textContent = form.hidden
    ? 'Cảm ơn mẹ! Vemalo sẽ liên hệ qua số ' + wish.phone + '.'
    : reply.msg || 'Chưa gửi được. Mẹ thử lại nhé!';
};`;

/**
 * The catalogue gets one button, which sends submitOnBoarding; the other two cases get
 * requestTrial and requestBuy. For the catalogue the second button's expression is false, which
 * html renders as nothing. The trial button stands first, so pressing Enter in a field asks for a
 * trial and not for a purchase. The status element for "anyone" is the one that BY_ITSELF writes
 * to.
 */
export const courseOfferPage = ({course, origin, shownBy}: Options): string =>
  page({
    title: course.name,
    picture: pictureUrl(origin, course.icons, 'square'),
    body: html`<img src="${pictureUrl(origin, course.icons, 'banner')}" alt="" width="1200" height="400">
      <p style="margin-top:12px">${course.description}</p>
      <form><label for="parent">Họ và tên</label>
        <input id="parent" name="parentName" autocomplete="name" required>
        <label for="phone">Số điện thoại</label>
        <input id="phone" name="phone" type="tel" autocomplete="tel" pattern="0[0-9]{9}" required>
        <button value="${shownBy === 'catalogue' ? 'submitOnBoarding' : 'requestTrial'}">
          Học thử miễn phí</button>
        ${
          shownBy !== 'catalogue' &&
          html`<button class="plain" value="requestBuy">
            Mua khoá học: ${inDong(course.price)}</button>`
        }</form>
      ${
        shownBy === 'anyone'
          ? html`<div role="status"></div>`
          : handedOver(
              'Vemalo sẽ gọi lại sau khi nhận được yêu cầu của mẹ.',
              html`<button id="next">Tiếp tục</button>`,
            )
      }`,
    script: shownBy === 'anyone' ? BY_ITSELF : BY_THE_APPLICATION,
  });
