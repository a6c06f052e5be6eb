// Plays the sign-in pages of Google, Facebook and Apple: the person picks an account, and the
// page hands a token to whoever opened it. Only such a token signs in.
import {randomUUID} from 'node:crypto';
import type {Account} from '../../accounts';
import {html, page} from '../../pages/layout';
import {pictureUrl} from '../../records';
import {originOf, type Service} from '../../service';

const PROVIDERS = {google: 'Google', facebook: 'Facebook', apple: 'Apple'};
/** A phone shows this page in a browser of its own, which has no opener to send the answer to. */
const ANSWER_BY_ADDRESS = `
const returnAddress = new URLSearchParams(location.search).get('redirect_uri');
if (returnAddress?.startsWith('vemalo://')) receiver = {
  postMessage: text => { location.href = returnAddress + '?answer=' + encodeURIComponent(text); },
};`;
const PEOPLE = [
  {id: '10223456789012345', name: 'Lê Hoài An', mail: 'hoaian@example.com', picture: 'woman-light'},
  {id: '10298765432109876', name: 'Phạm Gia Bảo', mail: 'giabao@example.com', picture: 'man-light'},
];

type Params = {provider: keyof typeof PROVIDERS};

export function addConsentPage({api, accounts}: Service) {
  const consents = new Map<string, {provider: string; person: (typeof PEOPLE)[number]}>();

  api.get<{Params: Params}>('/consent/:provider', async (request, reply) => {
    const {provider} = request.params;
    if (!(provider in PROVIDERS)) return reply.callNotFound();
    const choices = PEOPLE.map(person => {
      const accessToken = randomUUID();
      consents.set(accessToken, {provider, person});
      const avatar = pictureUrl(originOf(request), person.picture);
      return {...person, avatar, provider, accessToken};
    });
    return reply.type('text/html').send(
      page({
        title: `Đăng nhập bằng ${PROVIDERS[provider]}`,
        body: html`<p>Đây là trang dùng thử. Mẹ chọn một tài khoản để tiếp tục nhé.</p>
          ${choices.map(
            choice => html`<button class="row" data-message="${JSON.stringify(choice)}">
              <img src="${choice.avatar}" alt="" width="44" height="44">
              <span><b>${choice.name}</b><br>${choice.mail}</span></button>`,
          )}
          <button class="plain" data-message="${JSON.stringify({provider, cancelled: true})}">
            Huỷ</button>`,
        script: ANSWER_BY_ADDRESS,
      }),
    );
  });

  return (accessToken: string): {account: Account; isNew: boolean} | undefined => {
    const consent = consents.get(accessToken);
    if (!consent) return undefined;
    const {name, picture, id} = consent.person;
    const provider = `${consent.provider}:${id}`;
    const known = accounts.byProvider(provider);
    return {account: known ?? accounts.add({name, picture, provider}), isNew: !known};
  };
}
