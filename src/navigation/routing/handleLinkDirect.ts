// Routes a link pressed in a product's description, in HTML or Markdown. A few of the site's pages have
// a screen of their own here; any other link goes the way of those in posts.
import {EC_WEBVIEW_ACTIONS as PATHS} from '@/config/constants/web';
import {settings} from '@/platform/settings';
import {pareUrl} from '@/utils/url';
import {isOnOwnSite, webPageAddress} from '../addresses';
import {showLogin} from '../guards';
import {followOutsideLink} from '../outsideLinks';
import {pushToUserProfile, showEcCart, showWebview} from '../pushes';
import {Screens} from '../Screens';
import {handleDeeplinkNavigation} from './handleDeeplinkNavigation';
import {contains, pageId} from './links';
import {openBare} from './open';

type Link = {address: string; path: string};
type Route = {test: (link: Link) => boolean; open: (link: Link) => void};

const segmentFromEnd = ({path}: Link, position: number) => path.split('/').at(-position) ?? '';

const openPost = (postId: string | number) => {
  if (postId) openBare(Screens.PostDetail, {postId}, 'Bài viết');
};

/** The first match acts. */
const routes: Route[] = [
  {test: ({path}) => path.startsWith(`/${PATHS.login}`), open: showLogin},
  {
    test: contains(PATHS.addToCart, PATHS.addMultiToCart, PATHS.showCart),
    open: ({address}) => showEcCart(address),
  },
  {
    test: contains(PATHS.leaveQuestion, PATHS.createPost),
    open: ({address}) => showWebview(address, 'Hỏi đáp'),
  },
  {test: contains(PATHS.showQuestion), open: ({address}) => openPost(pageId(address))},
  {test: contains(PATHS.showTopic), open: ({address}) => showWebview(address, 'Chủ đề')},
  {test: contains(PATHS.showAnswer), open: link => openPost(segmentFromEnd(link, 2))},
  {
    test: contains(PATHS.showClub),
    open: link => {
      const topicId = segmentFromEnd(link, 1);
      if (topicId) openBare(Screens.TopicProfile, {topicId});
    },
  },
  {
    test: link => contains(PATHS.showUserProfile)(link) && Number(segmentFromEnd(link, 1)) > 0,
    open: link => pushToUserProfile({id: segmentFromEnd(link, 1)}),
  },
];

/** Returns false, which tells the HTML renderer that the link has been dealt with. */
export function handleLinkDirect({url}: {url: string}): false {
  // A path alone is one of the web site.
  const link = url.startsWith('/') ? settings.mainWebSite + url : url;
  try {
    const address = decodeURIComponent(link);
    const page = {address, path: `/${pareUrl(address).pathname}`};
    const route = isOnOwnSite(address) && routes.find(({test}) => test(page));
    if (route) route.open(page);
    else if (webPageAddress(link)) handleDeeplinkNavigation(link);
    else followOutsideLink(link);
  } catch {
    // A malformed link leads nowhere.
  }
  return false;
}
