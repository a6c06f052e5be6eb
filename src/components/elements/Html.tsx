import {lazy, memo, Suspense} from 'react';
import type {HtmlContentProps} from './HtmlContent';
import {ProgressBar} from './ProgressBar';

// The renderer is heavy, and only a few screens show HTML.
const HtmlContent = lazy(async () => ({default: (await import('./HtmlContent')).HtmlContent}));

/** A fragment of HTML from the server, in the kit's type styles; its links open their screens. */
export const Html = memo(function Html({html, ...props}: Partial<HtmlContentProps>) {
  if (!html) return null;
  return (
    <Suspense fallback={<ProgressBar style={{height: 48}} />}>
      <HtmlContent html={html} {...props} />
    </Suspense>
  );
});
