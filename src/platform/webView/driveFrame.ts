// Loads pages into a frame and follows where the user goes in it. Of a page from another origin a
// browser says no more than that it has loaded.
import {isPageAddress} from './pageAddress';
import type {PageRequest, PageState} from './types';

export type FrameEvents = {
  shouldLoad: (request: PageRequest) => boolean;
  onNavigation: (state: PageState) => void;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  onLoadFailed: () => void;
  onScroll: (offset: number) => void;
  /** A page that can be reached is there, perhaps not for the first time. */
  onPage: (page: Window) => void;
};

export type FrameDriver = ReturnType<typeof driveFrame>;

export function driveFrame(frame: HTMLIFrameElement, events: FrameEvents) {
  /** The pages that were shown, the present one last. */
  const visited: string[] = [];
  /** The address that is loading. */
  let asked: string | undefined;
  let isStarting = false;
  let isReplacing = false;

  const stateOf = (url: string, loading: boolean): PageState => ({
    url,
    loading,
    title: frame.contentDocument?.title ?? '',
    canGoBack: visited.length > 1,
  });

  /**
   * Takes the place of the shown page. An entry of its own in the browser's history would stand
   * between the application's screens, and its back button leads from screen to screen.
   */
  function replace(url: string) {
    isReplacing = true;
    frame.contentWindow?.location.replace(url);
    isReplacing = false;
  }

  function start(url: string, isTapped = false): boolean {
    const title = frame.contentDocument?.title ?? '';
    if (!events.shouldLoad({url, title, isTapped}) || !isPageAddress(url)) return false;
    asked = url;
    isStarting = true;
    events.onNavigation(stateOf(url, true));
    isStarting = false;
    if (asked) events.onLoadStart();
    return asked !== undefined;
  }

  function onNavigate(event: NavigateEvent) {
    const {navigationType, destination, hashChange, formData, downloadRequest, cancelable} = event;
    const isTapped = event.userInitiated;
    const isOfPage = navigationType === 'push' || navigationType === 'replace';
    if (isReplacing || !isOfPage || !cancelable || downloadRequest !== null) return;
    if (destination.sameDocument && !hashChange) return;
    if (formData) {
      if (!start(destination.url, isTapped)) event.preventDefault();
      return;
    }
    event.preventDefault();
    if (hashChange || start(destination.url, isTapped)) replace(destination.url);
  }

  /** A link to a new window opens in the frame. */
  function onClick({target}: Event) {
    const link = (target as Element | null)?.closest?.('a[target], area[target]');
    link?.removeAttribute('target');
  }

  /** Each page has a window of its own. The next one is there right after the last one has gone. */
  function watch() {
    const page = frame.contentDocument;
    page?.addEventListener('click', onClick, true);
    page?.defaultView?.navigation?.addEventListener('navigate', onNavigate);
    const view = page?.defaultView;
    if (!view) return;
    view.addEventListener('pagehide', watchNext);
    view.addEventListener('scroll', onScroll);
    events.onPage(view);
  }
  const watchNext = () => setTimeout(watch);
  const onScroll = () => events.onScroll(frame.contentWindow?.scrollY ?? 0);

  function onLoad() {
    const page = frame.contentDocument;
    if (page?.URL === 'about:blank') return;
    watch();
    const url = page?.URL ?? asked;
    if (!page && asked) reportFailure(asked);
    asked = undefined;
    if (url) {
      if (url !== visited.at(-1)) visited.push(url);
      events.onNavigation(stateOf(url, false));
    }
    events.onLoadEnd();
  }

  /**
   * The browser's own error page can't be read, just as the page of another site: whether there is an
   * answer tells them apart. Other sites may refuse to answer scripts, which counts without a
   * connection only.
   */
  function reportFailure(url: string) {
    const isNear = new URL(url).origin === location.origin;
    if (!isNear && navigator.onLine) return;
    const manner: RequestInit = isNear ? {redirect: 'manual'} : {mode: 'no-cors'};
    fetch(url, {method: 'HEAD', ...manner}).catch(events.onLoadFailed);
  }

  frame.addEventListener('load', onLoad);
  watch();

  return {
    /** Fills the frame until the first page comes. */
    showMeanwhile(html: string) {
      if (frame.contentDocument) frame.contentDocument.documentElement.innerHTML = html;
    },
    open(url: string) {
      if (!url) return;
      if (start(url)) replace(url);
      else events.onLoadEnd();
    },
    stopLoading() {
      if (isStarting) asked = undefined;
      else frame.contentDocument?.defaultView?.stop();
    },
    goBack() {
      // A load that is stopped at its start has left no page behind it.
      if (isStarting || visited.length < 2) return;
      visited.pop();
      replace(visited.at(-1) as string);
    },
    reload() {
      const url = visited.at(-1);
      if (url) replace(url);
    },
    /** Without an origin it runs in whatever page can be reached. */
    runScript(script: string, origin?: string): boolean {
      const page = frame.contentDocument;
      if (!page || (origin && page.defaultView?.origin !== origin)) return false;
      const element = page.createElement('script');
      element.textContent = script;
      page.documentElement.append(element);
      element.remove();
      return true;
    },
    release: () => frame.removeEventListener('load', onLoad),
  };
}
