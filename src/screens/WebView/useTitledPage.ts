import {useSitePage} from '@/components/WebPage/useSitePage';
import {fillEmptyTitle} from '@/navigation/fillEmptyTitle';
import {LONGEST_TITLE} from '@/platform/linkPreview/describePage';
import type {PageState} from '@/platform/webView/types';

/** A page of the site. Pushes, links and ads give it no title, so the top bar takes the page's own. */
export function useTitledPage(uri: string, componentId: string) {
  const {goUrl, rules} = useSitePage(uri);
  function onNavigation(page: PageState) {
    rules.onNavigation(page);
    // Android names a page without a title by its address, or not at all.
    if (page.loading || !page.title || page.url.includes(page.title)) return;
    fillEmptyTitle(componentId, page.title.slice(0, LONGEST_TITLE));
  }
  return {goUrl, rules: {...rules, onNavigation}};
}
