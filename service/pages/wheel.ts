// The lucky wheel, which stands inside the rewards page, and the rules of the learning points.
import {figureUrl} from '../records';
import {html, page} from './layout';

/**
 * The place of an entry in fields matters: the script takes the field number of a spin reply as an
 * index into the drawn fields, so both sides must keep the same order. The price is only shown
 * here; whether the points suffice is read from the reply.
 */
type Wheel = {
  fields: {label: string; icon: string}[];
  price: number;
  origin: string;
  /** What the page was asked for with. A browser hands it over in a message instead. */
  token?: string;
};

/**
 * The white pointer belongs to the stand, not to the wheel, so it stays at the top while the wheel
 * turns. A field is a strip as high as the wheel, and rotating it about the common centre carries
 * its label to the right place on the rim.
 */
const STYLES = `
html,body{height:100%;overflow:hidden;background:none}
body{padding:8px 0 0;text-align:center;color:#6B3B00;user-select:none;-webkit-user-select:none}
h1{margin:0;font-size:20px}
p{margin:0;font-size:14px}
#stand{position:relative;width:min(88vw,100vh - 88px);aspect-ratio:1;margin:16px auto 0;
border:10px solid #D93A6C;border-radius:50%;box-shadow:0 4px 12px #6B3B0055}
#stand::before{content:'';position:absolute;inset:-8px;border:6px dotted #FFF1C6;border-radius:50%}
#stand::after{content:'';position:absolute;top:-20px;left:50%;translate:-50%;
border:solid transparent;border-width:34px 14px 0;border-top-color:#fff;filter:drop-shadow(0 2px 2px #0007)}
#wheel{position:absolute;inset:0;border-radius:50%;will-change:rotate;
transition:rotate 4s cubic-bezier(.15,.6,.1,1)}
#wheel div{position:absolute;inset:0 30%;padding-top:7%;font-size:13px;font-weight:700;color:#8C1D40}
#wheel img{width:36%;aspect-ratio:1;margin:4px auto;border-radius:0;object-fit:contain}
button{position:absolute;inset:37%;width:26%;margin:0;padding:0;border:4px solid #fff;border-radius:50%;
font-weight:700;box-shadow:0 2px 8px #0005}
button:disabled{background:#E98BA9}
@media (prefers-reduced-motion:reduce){#wheel{transition-duration:.2s}}`;

/**
 * Field k stands k/n of a turn clockwise from the top, so turning back by that much brings it
 * under the pointer. With 8 fields and field 2, the first spin ends at 5 - 2/8 = 4.75 turns. The
 * total grows by 5 with each success, so the wheel keeps turning forwards. The prize is sent after
 * the animation has settled, even if it was cancelled, so that it isn't announced early. The
 * button stays disabled meanwhile, and a request that throws counts as spinWheelFail.
 */
const SCRIPT = `
const wheel = document.getElementById('wheel');
const button = document.querySelector('button');
let token = wheel.dataset.token;
let turns = 0;

addEventListener('message', ({source, data}) => {
  if (source !== parent || data?.type !== 'requestHeaders') return;
  token = data.headers.Authorization;
  button.disabled = false;
});

async function spin() {
  const reply = await fetch('/api/v1/wheel/spin', {method: 'POST', headers: {Authorization: token}});
  const {status, data} = await reply.json();
  if (status !== 1) return {type: data?.isShortOfPoints ? 'notEnoughPoints' : 'spinWheelFail'};
  turns += 5;
  wheel.style.rotate = turns - data.field / wheel.children.length + 'turn';
  await Promise.allSettled(wheel.getAnimations().map(animation => animation.finished));
  return {type: 'spinWheelSuccess', data: data.prize};
}

button.addEventListener('click', async () => {
  button.disabled = true;
  send(await spin().catch(() => ({type: 'spinWheelFail'})));
  button.disabled = false;
});`;

export function wheelPage({fields, price, origin, token}: Wheel) {
  const step = 360 / fields.length;
  // Starts half a step back, so that a label stands in the middle of its colour: with 8 fields the
  // first white part runs from -22.5 to 22.5 degrees. Neighbours differ all round only when the
  // number of fields is even.
  const colours = `repeating-conic-gradient(from ${-step / 2}deg,#fff 0 ${step}deg,#FFD6E2 0 ${2 * step}deg)`;
  // Without a token the button starts disabled, and the message from the parent window enables it.
  return page({
    title: 'Vòng quay may mắn',
    script: SCRIPT,
    body: html`<style>${{html: STYLES}}</style><p>${price} điểm một lượt quay</p>
      <div id="stand">
        <div id="wheel" data-token="${token}" style="background:${colours}">${fields.map(
          ({label, icon}, index) =>
            html`<div style="rotate:${index * step}deg">${label}<img alt="" src="${figureUrl(origin, icon)}"></div>`,
        )}</div>
        <button ${!token && html`disabled`}>QUAY</button>
      </div>`,
  });
}

/**
 * Only the price of a spin is filled in; the range of 10 to 200 points is plain text and must be
 * kept in step by hand.
 */
export const pointsPolicyPage = (spinPrice: number) =>
  page({
    title: 'Chính sách tích điểm',
    body: html`<h2>Nhận điểm</h2>
      <p>Mỗi bài học hoặc bài thực hành mẹ hoàn thành lần đầu được thưởng từ 10 đến 200 điểm, tuỳ khoá học.</p>
      <h2>Dùng điểm</h2>
      <p>Mỗi lượt quay Vòng quay may mắn cần ${spinPrice} điểm. Mã giảm giá mẹ trúng được lưu vào Ví ưu đãi và dùng khi thanh toán.</p>
      <h2>Lưu ý</h2>
      <p>Điểm và mã giảm giá không quy đổi thành tiền, không chuyển cho tài khoản khác.</p>
      <button data-message='{"type":"pressBack"}'>Đổi quà ngay</button>`,
  });
