import {Image} from 'expo-image';
import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {type MarkedStyles, Renderer, useMarkdown} from 'react-native-marked';
import {Touchable} from '@/components/elements/Touchable';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {handleDeeplinkNavigation} from '@/navigation/routing';
import {Colors} from '@/theme';

/** Laid over the renderer's own styles; `body` is the box around the text. */
export type MarkdownStyles = MarkedStyles & {body?: ViewStyle};
export type MarkdownContentProps = {text: string; style: MarkdownStyles};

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

const follow = (address: string) => () => void handleDeeplinkNavigation(address);

class ContentRenderer extends Renderer {
  heading(text: string | ReactNode[], style?: TextStyle, depth = 1) {
    return (
      <Text key={this.getKey()} role="heading" aria-level={depth} style={style}>
        {text}
      </Text>
    );
  }

  link(text: string | ReactNode[], address: string, style?: TextStyle) {
    return (
      <Text key={this.getKey()} {...textLink} onPress={follow(address)} style={style}>
        {text}
      </Text>
    );
  }

  image(uri: string, name?: string) {
    return <Picture key={this.getKey()} uri={uri} name={name} />;
  }

  linkImage(address: string, uri: string, name?: string) {
    return (
      <Touchable key={this.getKey()} role="link" aria-label={name} onPress={follow(address)}>
        <Picture uri={uri} name={name} />
      </Touchable>
    );
  }
}

const renderer = new ContentRenderer();

export function MarkdownContent({text, style}: MarkdownContentProps) {
  return <View style={style.body}>{useMarkdown(text, {styles: style, renderer})}</View>;
}

const styles = StyleSheet.create({
  picture: {width: '100%', marginVertical: 6, borderRadius: 8, backgroundColor: Colors.ink50},
});
