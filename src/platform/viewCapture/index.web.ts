// A browser can't photograph its page: the library lays out a copy of the view and paints that.
import type {CaptureView} from './types';

/** Pixels for each point, so that the picture is sharp on every phone that shows it. */
const SCALE = 3;

export const captureView: CaptureView = async view => {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('The view is not shown');
  // The library is large, and few people share a picture.
  const {default: paint} = await import('html2canvas');
  const canvas = await paint(element, {
    scale: SCALE,
    useCORS: true,
    logging: false,
    // The screens below the one in view are in the page too, with their videos and frames.
    ignoreElements: other =>
      document.body.contains(other) && !other.contains(element) && !element.contains(other),
    // Our fonts are added by script, so the copy doesn't have them.
    onclone: copy => {
      for (const face of document.fonts) copy.fonts.add(face);
    },
  });
  const uri = canvas.toDataURL('image/jpeg', 1);
  return {uri, width: canvas.width, height: canvas.height, filename: `${Date.now()}.jpg`};
};
