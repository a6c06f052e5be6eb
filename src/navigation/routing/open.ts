// The two ways in which tapped links, ads and rows open a screen, and the way out.
import {showAlert} from '@/platform/alert';
import {canOpen, open} from '@/platform/opener';
import {openApart} from '@/platform/webView/openApart';
import {Storage} from '@/session/Storage';
import {isDocument, standsApart, webPageAddress} from '../addresses';
import type {TopBarOptions} from '../options';
import type {ParamsOf} from '../params';
import {pushSingleScreen} from '../pushes';
import {type ScreenId, Screens} from '../Screens';

/** Opens a screen under a top bar with this title, on the stack that the user is on. */
export function openTitled<Screen extends ScreenId>(
  screenId: Screen,
  title?: string,
  props?: ParamsOf<Screen>,
  topBar?: TopBarOptions,
) {
  pushSingleScreen(Storage.currentScreenStackId, screenId, title, props, true, topBar);
}

/** Opens a screen without a top bar. A title may name it all the same. */
export function openBare<Screen extends ScreenId>(
  screenId: Screen,
  props?: ParamsOf<Screen>,
  title = '',
) {
  pushSingleScreen(Storage.currentScreenStackId, screenId, title, props, false);
}

/** Opens a page that anybody may have named, such as a user's link or a sponsor's page. */
export function openAnyPage(link: string, title = '') {
  const uri = webPageAddress(link);
  if (isDocument(uri)) openOutside(uri);
  else if (standsApart(uri)) openApart(uri);
  else openTitled(Screens.WebViewScreen, title, {uri});
}

/** Hands a link to the system, or says that nothing opens it. */
export async function openOutside(link: string) {
  const isPossible = await canOpen(link).catch(() => false);
  if (isPossible) open(link).catch(() => {});
  else showAlert({title: 'Không thể mở đường dẫn', message: link});
}
