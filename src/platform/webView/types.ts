import type {Ref} from 'react';

/** The page that is shown, or, while it is loading, the one that is about to be. */
export type PageState = {url: string; title: string; loading: boolean; canGoBack: boolean};

/**
 * A load that the page asks for; the title is that of the page that asks. It may ask by itself, or
 * because she has just tapped there.
 */
export type PageRequest = {url: string; title: string; isTapped?: boolean};

export type WebViewMessage = {
  text: string;
  /** The origin of the page that sent it. */
  origin: string;
};

export type WebViewHandle = {
  goBack(): void;
  stopLoading(): void;
  reload(): void;
  /** Sends the page a message, whatever its origin: the text must be no secret. */
  postMessage(text: string): void;
  /**
   * Runs the script in the page, unless the page of that origin has been left meanwhile. Returns
   * whether it did: in a browser, pages outside the application's own origin are out of reach.
   */
  runScript(script: string, origin: string): boolean;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** Only web pages are loaded. */
  uri: string;
  /** A document that fills the view until the first page comes. */
  html?: string;
  /** What a screen reader calls the page. */
  title?: string;
  /** Sent with the request for `uri`. A browser sends none for a frame. */
  headers?: Record<string, string>;
  /** In place of the system's own name. A browser keeps its own. */
  userAgent?: string;
  /** `fresh` pages come from the network each time; a browser decides for itself. */
  cache?: 'fresh';
  /**
   * Keeps no cookies or storage. A browser can't promise that; there the page gets `headers` in a
   * message of the type "requestHeaders" once it has loaded, so that it needs no cookie.
   */
  isPrivate?: boolean;
  /** The page is one block of a screen: it takes taps, has no ground of its own and doesn't scroll. */
  isEmbedded?: boolean;
  /** The address signs the user in on the web site before it leads to its page. */
  signsIn?: boolean;
  /** The page has nothing that belongs to a user. */
  isPublic?: boolean;
  /** Lets pages start videos and sounds by themselves. */
  autoplay?: boolean;
  /** False holds the page still. */
  scrollEnabled?: boolean;
  /** Lets what lies around the page take over drags that begin in it. */
  sharesDrags?: boolean;
  /** Runs in each page once it is there. It may hand a text to the application with `send(text)`. */
  loadedScript?: string;
  /** Asked before each load, also of what is no web page and won't be loaded. */
  shouldLoad?: (request: PageRequest) => boolean;
  onNavigation?: (state: PageState) => void;
  onLoadStart?: () => void;
  /** Also after a failure, and when the load was stopped. */
  onLoadEnd?: () => void;
  /** The page is held back for `lastUser`: it would open as someone who has signed out. */
  onLoadFailed?: (reason?: 'lastUser') => void;
  onMessage?: (message: WebViewMessage) => void;
  /** Hears how far the page is scrolled down. Of another origin's page a browser does not tell. */
  onScroll?: (offset: number) => void;
};
