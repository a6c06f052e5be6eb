// Lists of active members.
import type {Person} from '../data/people';
import {avatarOf} from '../records';
import {html, page} from './layout';

type Ranking = {title: string; unit: string; members: Person[]; origin: string};

/** A tap on a member opens the profile in the application. */
export const rankingPage = ({title, unit, members, origin}: Ranking): string =>
  page({
    title,
    body: html`${members.map(
      (member, index) => html`<button class="row"
        data-message="${JSON.stringify({type: 'openProfilePage', userId: member.id})}">
        <img src="${avatarOf(member, origin)}" alt="" width="44" height="44">
        <span><b>${index + 1}. ${member.name}</b><br>${(members.length - index) * 12} ${unit}</span>
      </button>`,
    )}`,
  });
