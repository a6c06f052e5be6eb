// The page on which a course is tried or ordered. The application does both for it.
import type {Course} from '../domains/courses/data/courses';
import {inDong} from '../numbers';
import {pictureUrl} from '../records';
import {html, page} from './layout';

type Options = {
  course: Course;
  origin: string;
  /** The catalogue shows the page on a screen that takes trials only, under another message. */
  isFromCatalogue: boolean;
};

export const courseOfferPage = ({course, origin, isFromCatalogue}: Options): string =>
  page({
    title: course.name,
    picture: pictureUrl(origin, course.icons, 'square'),
    body: html`<img src="${pictureUrl(origin, course.icons, 'banner')}" alt="" width="1200" height="400">
      <p style="margin-top:12px">${course.description}</p>
      <form><label for="parent">Họ và tên</label>
        <input id="parent" name="parentName" autocomplete="name" required>
        <label for="phone">Số điện thoại</label>
        <input id="phone" name="phone" type="tel" autocomplete="tel" pattern="0[0-9]{9}" required>
        <button value="${isFromCatalogue ? 'submitOnBoarding' : 'requestTrial'}">Học thử miễn phí</button>
        ${
          !isFromCatalogue &&
          html`<button class="plain" value="requestBuy">
            Mua khoá học: ${inDong(course.price)}</button>`
        }</form>
      <div role="status"></div>
      <button id="next" hidden>Tiếp tục</button>`,
    script: `
const url = location.href;
document.forms[0].onsubmit = event => {
  event.preventDefault();
  const {parentName, phone} = event.target.elements;
  send({type: event.submitter.value, data: {name: parentName.value, phone: phone.value, url}});
  event.target.hidden = true;
  document.querySelector('[role=status]').textContent =
    'Cảm ơn mẹ! Vemalo sẽ liên hệ qua số ' + phone.value + '.';
  next.hidden = false;
  next.focus();
};
next.onclick = () => send({type: 'pressNextThankYouPage', data: {url}});`,
  });
