// The props of the screens of overlays and web views.
import type {Screens} from '../Screens';
import type {NoParams, WebPage} from './shared';

export type CommonParams = {
  [Screens.BusyBox]: NoParams;
  [Screens.Toast]: {
    message: React.ReactNode;
    position?: 'top' | 'center' | 'bottom';
    positionValue?: number;
    fadeInDuration?: number;
    fadeOutDuration?: number;
    opacity?: number;
    style?: object;
    textStyle?: object;
  };
  [Screens.BaseWebView]: WebPage;
  [Screens.WebViewScreen]: WebPage;
  [Screens.WebViewLandingPage]: Partial<WebPage>;
  [Screens.ImageViewModal]: {
    images?: {url: string}[];
    /** The picture shown first. */
    index?: number;
    /** One animated picture, shown alone. */
    urlGif?: string;
  };
  [Screens.ModalVideo]: {videoUrl: string};
};
