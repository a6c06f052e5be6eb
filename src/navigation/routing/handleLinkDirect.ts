// Routes a link pressed in rendered HTML. Anyone may have written it, so the rows that open a page
// inside the application need an own one; the others only take an id from the link.
import {EC_WEBVIEW_ACTIONS as PATHS} from '@/config/constants/web';
import {pareUrl} from '@/utils/url';
import {isOwnPage} from '../addresses';
import {showLogin} from '../guards';
import {pushToUserProfile, showEcCart, showWebview} from '../pushes';
import {Screens} from '../Screens';
import {contains, pageId} from './links';
import {openBare} from './open';

type Link = {address: string; path: string};
type Route = {test: (link: Link) => boolean; open: (link: Link) => void};

const ownPage =
  (...patterns: string[]) =>
  (link: Link) =>
    contains(...patterns)(link) && isOwnPage(link.address);

const segmentFromEnd = ({path}: Link, position: number) => path.split('/').at(-position) ?? '';

const openPost = (postId: string | number) => {
  if (postId) openBare(Screens.PostDetail, {postId}, 'Bài viết');
};

/** The first match acts. */
const routes: Route[] = [
  {test: ({path}) => path.startsWith(`/${PATHS.login}`), open: showLogin},
  {
    test: ownPage(PATHS.addToCart, PATHS.addMultiToCart, PATHS.showCart),
    open: ({address}) => showEcCart(address),
  },
  {
    test: ownPage(PATHS.leaveQuestion, PATHS.createPost),
    open: ({address}) => showWebview(address, 'Hỏi đáp'),
  },
  {test: contains(PATHS.showQuestion), open: ({address}) => openPost(pageId(address))},
  {test: ownPage(PATHS.showTopic), open: ({address}) => showWebview(address, 'Chủ đề')},
  {test: contains(PATHS.showAnswer), open: link => openPost(segmentFromEnd(link, 2))},
  {
    test: contains(PATHS.showClub),
    open: link => {
      const topicId = segmentFromEnd(link, 1);
      if (topicId) openBare(Screens.TopicProfile, {topicId});
    },
  },
  {
    test: contains(PATHS.showUserProfile),
    open: link => {
      const id = segmentFromEnd(link, 1);
      if (id) pushToUserProfile({id});
    },
  },
];

/** Returns false, which tells the HTML renderer that the link has been dealt with. */
export function handleLinkDirect({url}: {url: string}): false {
  try {
    const address = decodeURIComponent(url);
    const link = {address, path: `/${pareUrl(address).pathname}`};
    routes.find(route => route.test(link))?.open(link);
  } catch {
    // A malformed link leads nowhere.
  }
  return false;
}
