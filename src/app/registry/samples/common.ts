// Sample props for the screens of overlays and web views.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies overlays with short texts or media addresses, and web views with page addresses.
 * `{origin}` stays literal in each address, so the samples are not tied to one host.
 */
export const commonSamples = {
  [Screens.BusyBox]: {},
  [Screens.Toast]: {message: 'Đã sao chép liên kết'},
  [Screens.ImageViewModal]: {
    images: [
      {url: '{origin}/pictures/wide/baby-light+bubbles.webp'},
      {url: '{origin}/pictures/tall/bear+open-book.webp'},
    ],
  },
  [Screens.ModalVideo]: {videoUrl: '{origin}/clips/bath.mp4'},
  [Screens.BaseWebView]: {uri: '{origin}/terms'},
  [Screens.WebViewScreen]: {uri: '{origin}/policy'},
  [Screens.WebViewLandingPage]: {uri: '{origin}/cham-soc-be'},
} satisfies SampleTable;
