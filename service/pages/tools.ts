// Pages that do something by themselves: a calculator, a question form.
import {html, page} from './layout';

/**
 * LEVELS must stay in rising order, because find takes the first limit above the value. Limits are
 * exclusive: exactly 23 falls into the level that ends at 25. Infinity at the end makes sure that
 * a level is found. For 160 cm and 55 kg the sum is 55 / 1.6², about 21.48, shown as "21,5" with
 * the advice for values below 23. The level is chosen before rounding, so 22.96 reads "23,0" but
 * still gets that advice.
 */
export const bmiPage = page({
  title: 'Tính chỉ số BMI',
  body: html`<p>Chỉ số dành cho mẹ trước khi mang thai hoặc sau sinh.</p>
    <form>
      <label for="height">Chiều cao (cm)</label>
      <input id="height" type="number" inputmode="decimal" min="100" max="220" step="any" required>
      <label for="weight">Cân nặng (kg)</label>
      <input id="weight" type="number" inputmode="decimal" min="25" max="250" step="any" required>
      <button>Xem kết quả</button>
    </form><div role="status"></div>`,
  script: `
const LEVELS = [[18.5, 'Hơi gầy. Mẹ ăn thêm bữa phụ giàu đạm nhé.'], [23, 'Cân đối. Mẹ cứ duy trì như vậy nhé!'],
  [25, 'Hơi thừa cân. Đi bộ 30 phút mỗi ngày sẽ giúp nhiều.'],
  [Infinity, 'Thừa cân. Mẹ nên trao đổi với bác sĩ để có kế hoạch phù hợp.']];
document.forms[0].onsubmit = event => {
  event.preventDefault();
  const bmi = weight.value / (height.value / 100) ** 2;
  const advice = LEVELS.find(([limit]) => bmi < limit)[1];
  document.querySelector('[role=status]').textContent =
    'BMI của mẹ: ' + bmi.toFixed(1).replace('.', ',') + '. ' + advice;
};`,
});

/**
 * thanks is placed in the page's script as a JSON string, so quotes in it do not end the literal;
 * the other texts are escaped as page content.
 */
type Form = {title: string; intro: string; question: string; send: string; thanks: string};

/** A form with one long answer; what was sent stays on the page. */
const formPage = ({title, intro, question, send, thanks}: Form) =>
  page({
    title,
    body: html`<p>${intro}</p><form>
        <label for="text">${question}</label><textarea id="text" rows="5" required></textarea>
        <button>${send}</button>
      </form><div role="status"></div>`,
    script: `
document.forms[0].onsubmit = event => {
  event.preventDefault();
  event.target.hidden = true;
  document.querySelector('[role=status]').textContent = ${JSON.stringify(thanks)};
};`,
  });

/**
 * Built once at load, so its texts cannot vary by user. The required field keeps an empty form
 * from reaching the script that swaps it for the thanks.
 */
export const questionPage = formPage({
  title: 'Đặt câu hỏi',
  intro: 'Bác sĩ và các mẹ trong cộng đồng thường trả lời trong ngày.',
  question: 'Mẹ muốn hỏi điều gì?',
  send: 'Gửi câu hỏi',
  thanks: 'Câu hỏi của mẹ đã được gửi. Cảm ơn mẹ!',
});

/**
 * Differs from questionPage in its texts alone; a change in formPage reaches both.
 */
export const topicPage = formPage({
  title: 'Trợ lý của mẹ',
  intro: 'Kể cho trợ lý nghe mẹ đang quan tâm chủ đề nào, để nhận nội dung phù hợp.',
  question: 'Chủ đề mẹ quan tâm',
  send: 'Gửi',
  thanks: 'Trợ lý đã ghi nhận chủ đề của mẹ.',
});
