// The pages of consultations. They tell the application which of their views they show, and go to
// another one when it sends them "change-screen".
import {people} from '../data/people';
import {pictureUrl} from '../records';
import {html, page} from './layout';

/**
 * Picked once when the module loads, and shared by the booking and the schedule page.
 */
const DOCTORS = people.filter(({type}) => type === 3 || type === 4).slice(0, 2);
const DAY = 86_400_000;

/**
 * No time zone is set, so the day is named in the zone of the server, the same one that getDay
 * uses when slots drops Sundays. Five days in a row hold at most one Sunday, so four or five slots
 * remain: on a Wednesday they are Thursday, Friday, Saturday and Monday.
 */
const dayName = new Intl.DateTimeFormat('vi-VN', {
  weekday: 'long',
  day: 'numeric',
  month: 'numeric',
});

/** The next working days, in the evening, when a mother has time. */
const slots = () =>
  Array.from({length: 5}, (_, index) => new Date(Date.now() + (index + 1) * DAY))
    .filter(day => day.getDay() !== 0)
    .map(day => `${dayName.format(day)}, 20:00`);

/**
 * Each button carries the view to open in data-view and the doctor's name as its value, which the
 * script in VIEWS stores when it is tapped.
 */
const doctors = (goesTo: string) =>
  DOCTORS.map(
    ({
      name,
      picture,
      introduction,
    }) => html`<button class="row" data-view="${goesTo}" value="${name}">
      <img src="${pictureUrl('', picture)}" alt="" width="56" height="56">
      <span><b>${name}</b><br><span class="muted">${introduction}</span></span></button>`,
  );

/**
 * A choice is stored under the id of the section that holds the button: a doctor tapped in the
 * section "doctor" becomes chosen.doctor, a slot becomes chosen.time, and the booking form reads
 * both. Section ids and data-view values must therefore match, as show hides every section with
 * another id. closest is needed because a tap may land on the picture inside a button. The
 * function send comes from the layout's script, which runs before this one.
 */
const VIEWS = `
const chosen = {};
function show(view) {
  for (const section of document.querySelectorAll('section')) section.hidden = section.id !== view;
  send({type: 'changeBookingScreen', data: {view}});
}
addEventListener('change-screen', event => show(event.detail));
document.addEventListener('click', event => {
  const control = event.target.closest('[data-view]');
  if (!control) return;
  chosen[control.closest('section').id] = control.value;
  show(control.dataset.view);
});`;

/** `productId` is the shop's product for a longer, paid session, where the application can sell it. */
export const bookingPage = (productId?: number) =>
  page({
    title: 'Tư vấn với bác sĩ',
    body: html`<section id="doctor"><p>Mỗi buổi 15 phút, qua video. Mẹ chọn bác sĩ:</p>${doctors('time')}
        <div role="status"></div></section>
      <section id="time" hidden><p>Mẹ chọn thời gian:</p>
        ${slots().map(slot => html`<button class="row" data-view="info" value="${slot}">${slot}</button>`)}
      </section>
      <section id="info" hidden><form>
        <label for="reason">Mẹ cần tư vấn điều gì?</label><textarea id="reason" rows="3" required></textarea>
        <button>Đặt lịch</button></form>
        ${productId ? html`<button id="buy" class="plain">Mua buổi tư vấn 45 phút</button>` : ''}</section>`,
    script: `${VIEWS}
document.forms[0].onsubmit = event => {
  event.preventDefault();
  send({type: 'bookTutorSuccess'});
  document.querySelector('[role=status]').textContent =
    'Đã đặt lịch với ' + chosen.doctor + ': ' + chosen.time + '. Hẹn gặp mẹ!';
  show('doctor');
};
window.buy?.addEventListener('click', async () => {
  const {data} = await (await fetch('/api/shops/products/v2/${productId}')).json();
  send({type: 'buyTutorSession', product: data});
});`,
  });

/**
 * Shows one appointment with the first doctor. The first slot exists on any day: it is tomorrow,
 * or Monday when tomorrow is a Sunday. It is worked out anew for each call, so it moves on with
 * the calendar.
 */
export const schedulePage = () =>
  page({
    title: 'Lịch khám trực tuyến',
    body: html`<section id="list"><p>${slots()[0]}</p>${doctors('session').slice(0, 1)}</section>
      <section id="session" hidden>
        <p>Phòng tư vấn mở trước giờ hẹn năm phút. Mẹ chuẩn bị sẵn sổ khám nhé.</p></section>`,
    script: VIEWS,
  });
