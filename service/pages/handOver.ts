// The end of a form that the application sends for its page. The page never hears how that went, so
// it claims nothing and keeps what was typed for another try.
import {type Html, html} from './layout';

export const handedOver = (text: string, next: Html) => html`<div id="handedOver" hidden>
  <p role="status">${text}</p>${next}<button id="again" class="plain">Gửi lại</button></div>`;

/** Defines `handOver`, which a page's script calls with its message. */
export const HAND_OVER = `
const [form] = document.forms;
const setSent = isSent => {
  form.hidden = isSent;
  handedOver.hidden = !isSent;
};
function handOver(message) {
  send(message);
  setSent(true);
  handedOver.querySelector('button').focus();
}
again.onclick = () => setSent(false);`;
