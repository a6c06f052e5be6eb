import {memo} from 'react';
import {Text} from 'react-native';
import {type LateComponent, useLateComponent} from '@/components/hooks/useLateComponent';
import {Colors, Typography} from '@/theme';
import type {HtmlContentProps} from './HtmlContent';
import {ProgressBar} from './ProgressBar';

const toText = (html: string) =>
  html
    .replace(/<br[^<>]*>|<\/(p|div|li|h\d)>/gi, '\n')
    .replace(/<[^<>]*>|&nbsp;/g, ' ')
    .trim();

/** Over a weak connection the renderer may not arrive: the words do without it. */
const PlainText = ({html}: HtmlContentProps) => (
  <Text style={[Typography['14r'], {color: Colors.ink900}]}>{toText(html)}</Text>
);

const renderer: LateComponent<HtmlContentProps> = {
  load: () => import('./HtmlContent').then(({HtmlContent}) => HtmlContent),
  substitute: PlainText,
};

/** A fragment of HTML from the server, in the kit's type styles; its links open their screens. */
export const Html = memo(function Html({html, ...props}: Partial<HtmlContentProps>) {
  const Content = useLateComponent(renderer);
  if (!html) return null;
  return Content ? <Content html={html} {...props} /> : <ProgressBar style={{height: 48}} />;
});
