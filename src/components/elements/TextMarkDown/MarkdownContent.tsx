import {type ReactNode, useMemo, useState} from 'react';
import {StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {type MarkedStyles, Renderer, useMarkdown} from 'react-native-marked';
import {Touchable} from '@/components/elements/Touchable';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {Image} from '@/components/images/Image';
import {handleDeeplinkNavigation} from '@/navigation/routing';
import {Colors} from '@/theme';

/** Laid over the renderer's own styles; `body` is the box around the text, `marker` a list's bullet. */
export type MarkdownStyles = MarkedStyles & {body?: ViewStyle; marker?: TextStyle};
export type MarkdownContentProps = {
  text: string;
  style: MarkdownStyles;
  /** Opens the links, in place of the application's own routing. */
  onPressLink?: (address: string) => void;
};

/** Takes its height from the picture once that is there. */
function Picture({uri, name}: {uri: string; name?: string}) {
  const [ratio, setRatio] = useState(16 / 9);
  return (
    <Image
      source={{uri}}
      accessibilityLabel={name}
      onLoad={({source}) => setRatio(source.width / source.height || 1)}
      style={[styles.picture, {aspectRatio: ratio}]}
    />
  );
}

class ContentRenderer extends Renderer {
  follow: (address: string) => unknown = handleDeeplinkNavigation;
  marker?: TextStyle;

  list(isOrdered: boolean, items: ReactNode[], box?: ViewStyle, text?: TextStyle, first?: number) {
    return super.list(isOrdered, items, box, {...text, ...this.marker}, first);
  }

  heading(text: string | ReactNode[], style?: TextStyle, depth = 1) {
    return (
      <Text key={this.getKey()} role="heading" aria-level={depth} style={[style, styles.heading]}>
        {text}
      </Text>
    );
  }

  link(text: string | ReactNode[], address: string, style?: TextStyle) {
    return (
      <Text key={this.getKey()} {...textLink} onPress={() => this.follow(address)} style={style}>
        {text}
      </Text>
    );
  }

  image(uri: string, name?: string) {
    return <Picture key={this.getKey()} uri={uri} name={name} />;
  }

  linkImage(address: string, uri: string, name?: string) {
    return (
      <Touchable
        key={this.getKey()}
        role="link"
        aria-label={name}
        onPress={() => this.follow(address)}
      >
        <Picture uri={uri} name={name} />
      </Touchable>
    );
  }
}

export function MarkdownContent({text, style, onPressLink: follow}: MarkdownContentProps) {
  const renderer = useMemo(
    () => Object.assign(new ContentRenderer(), follow && {follow}, {marker: style.marker}),
    [follow, style.marker],
  );
  return <View style={style.body}>{useMarkdown(text, {styles: style, renderer})}</View>;
}

const styles = StyleSheet.create({
  // It stands closer to its own text than to what ends above it, also when that is a list.
  heading: {marginTop: 14, marginBottom: 2},
  picture: {width: '100%', marginVertical: 6, borderRadius: 8, backgroundColor: Colors.ink50},
});
