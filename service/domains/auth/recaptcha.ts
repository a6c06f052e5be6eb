// Plays the vendor's challenge: a tick, a moment of thought, a token. Left alone, it expires.
import {randomUUID} from 'node:crypto';
import {html, page} from '../../pages/layout';
import type {Domain} from '../../service';

const LIFETIME = 2 * 60 * 1000;

export const addRecaptcha: Domain = ({api}) => {
  api.get('/vendor/recaptcha', async (_request, reply) =>
    reply.type('text/html').send(
      page({
        title: 'Xác minh',
        body: html`<p>Đánh dấu vào ô bên dưới để nhận mã.</p>
          <label class="card"><input type="checkbox" style="width:24px;min-height:24px;margin:0 12px 0 0;vertical-align:middle">
            Tôi không phải là người máy</label>`,
        script: `
send({ready: true});
document.querySelector('input').onchange = () =>
  setTimeout(send, 400, {token: ${JSON.stringify(randomUUID())}});
setTimeout(send, ${LIFETIME}, {expired: true});
document.onkeydown = ({key}) => key === 'Escape' && send({cancelled: true});`,
      }),
    ),
  );
};
