import RenderHtml, {defaultSystemFonts, type RenderHTMLProps} from '@native-html/render';
import {useMemo, useState} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {enterKeyLinks} from '@/components/elements/Touchable/browserGaps';
import {handleLinkDirect} from '@/navigation/routing/handleLinkDirect';
import {Colors, Fonts, Typography} from '@/theme';

export type HtmlContentProps = {
  html: string;
  /** Laid over the style of `div`; taken when the element is created. */
  style?: StyleProp<ViewStyle>;
  ignoredTags?: RenderHTMLProps['ignoredDomTags'];
  defaultTextProps?: RenderHTMLProps['defaultTextProps'];
};

const text = {...Typography['14r'], color: Colors.ink900};
// A face of its own carries the weight; the renderer's `bold` would thicken it once more.
const bold = {...Fonts.fontBold, fontWeight: 'normal'};
const tagsStyles = {
  p: text,
  a: {...text, textDecorationColor: Colors.ink900},
  b: bold,
  strong: bold,
  h3: {...Typography['16m'], color: Colors.ink900, fontWeight: 'normal', marginBottom: 0},
  h4: {...Typography['16m'], color: Colors.ink900, fontWeight: 'normal'},
  img: {marginVertical: 12, marginHorizontal: -12},
};
const classesStyles = {mention: {...Typography['14m'], color: Colors.ink900}};
const fonts = [...defaultSystemFonts, ...Object.values(Fonts).map(face => face.fontFamily)];
const linkRenderer = {onPress: (_: unknown, url: string) => void handleLinkDirect({url})};

export function HtmlContent({html, style, ignoredTags, defaultTextProps}: HtmlContentProps) {
  const {width} = useWindowDimensions();
  const [styles] = useState({...tagsStyles, div: {...text, ...StyleSheet.flatten(style)}});
  const source = useMemo(() => ({html}), [html]);
  const renderers = useMemo(
    () => ({a: linkRenderer, img: {initialDimensions: {width, height: width / 2}}}),
    [width],
  );
  return (
    <View {...enterKeyLinks}>
      <RenderHtml
        source={source}
        contentWidth={width}
        baseStyle={text}
        tagsStyles={styles as RenderHTMLProps['tagsStyles']}
        classesStyles={classesStyles}
        systemFonts={fonts}
        renderersProps={renderers}
        ignoredDomTags={ignoredTags}
        defaultTextProps={defaultTextProps}
      />
    </View>
  );
}
