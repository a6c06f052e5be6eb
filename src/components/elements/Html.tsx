import {type ComponentType, memo, useEffect, useState} from 'react';
import {Text} from 'react-native';
import {Colors, Typography} from '@/theme';
import type {HtmlContentProps} from './HtmlContent';
import {ProgressBar} from './ProgressBar';

// The renderer is heavy, and only a few screens show HTML.
let Renderer: ComponentType<HtmlContentProps> | undefined;

const toText = (html: string) =>
  html
    .replace(/<br[^>]*>|<\/(p|div|li|h\d)>/gi, '\n')
    .replace(/<[^>]*>|&nbsp;/g, ' ')
    .trim();

/** Over a weak connection the renderer may not arrive: the words do without it. */
const PlainText = ({html}: HtmlContentProps) => (
  <Text style={[Typography['14r'], {color: Colors.ink900}]}>{toText(html)}</Text>
);

/** Each block that finds no renderer asks for it anew. */
function useRenderer() {
  const [Content, setContent] = useState(() => Renderer);
  useEffect(() => {
    if (Renderer) return;
    import('./HtmlContent').then(
      ({HtmlContent}) => {
        Renderer = HtmlContent;
        setContent(() => HtmlContent);
      },
      () => setContent(() => PlainText),
    );
  }, []);
  return Content;
}

/** A fragment of HTML from the server, in the kit's type styles; its links open their screens. */
export const Html = memo(function Html({html, ...props}: Partial<HtmlContentProps>) {
  const Content = useRenderer();
  if (!html) return null;
  return Content ? <Content html={html} {...props} /> : <ProgressBar style={{height: 48}} />;
});
