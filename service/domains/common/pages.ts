// The web pages that open inside the application.
import {people} from '../../data/people';
import {cartPage} from '../../pages/cart';
import {documentPages} from '../../pages/documents';
import {landingPage, offers} from '../../pages/landing';
import {rankingPage} from '../../pages/rankings';
import {bmiPage, questionPage, topicPage} from '../../pages/tools';
import {type Domain, originOf} from '../../service';

export const addPages: Domain = service => {
  const {api, accounts} = service;
  // A text is sent as it stands, while a function is called anew for each request, so its page can
  // change as the server runs.
  const addPage = (path: string, content: string | (() => string)) =>
    api.get(path, async (_request, reply) =>
      reply.type('text/html').send(typeof content === 'string' ? content : content()),
    );

  for (const [path, content] of documentPages) addPage(path, content);
  addPage('/edu/tool/bmi', bmiPage);
  // The page for asking a question answers at two addresses, here and on the next line.
  addPage('/ano/qa/create', questionPage);
  addPage('/question/create', questionPage);
  addPage('/asst/topic', topicPage);

  // Keyed by path; the title and the unit are all that differs between these pages.
  const rankings = {
    '/edu/influencer/report': {title: 'Thành viên nổi bật', unit: 'bài viết'},
    '/edu/users/reviewLeaderboard': {title: 'Bảng xếp hạng đánh giá', unit: 'đánh giá'},
    '/edu/users/reviewCommission': {title: 'Thưởng đánh giá', unit: 'điểm'},
  };
  for (const [path, ranking] of Object.entries(rankings)) {
    api.get(path, async (request, reply) => {
      // The filter comes before the cut, so eight members remain if there are enough of them. They
      // keep their order in `people`: nothing is counted or sorted here, and all the rankings show
      // the same members.
      const members = people.filter(({type}) => type !== 2).slice(0, 8);
      const content = rankingPage({...ranking, members, origin: originOf(request)});
      return reply.type('text/html').send(content);
    });
  }

  // The visitor is looked up with `signedInOnWeb`, not with the `signedIn` that the application's
  // own requests go through.
  api.get('/ec/cart/show', async (request, reply) =>
    reply
      .type('text/html')
      .send(cartPage(service, accounts.signedInOnWeb(request), originOf(request))),
  );

  for (const [path, offer] of Object.entries(offers)) {
    api.get(path, async (request, reply) => {
      const origin = originOf(request);
      // `request.url` includes the query string, so the page's address keeps whatever parameters
      // it was opened with.
      const content = landingPage({offer, origin, url: origin + request.url});
      return reply.type('text/html').send(content);
    });
  }
  // The sign-up address has no page of its own and leads back to the offer.
  api.get('/cham-soc-thai-ky/dang-ky', async (_request, reply) =>
    reply.redirect('/cham-soc-thai-ky'),
  );
};
