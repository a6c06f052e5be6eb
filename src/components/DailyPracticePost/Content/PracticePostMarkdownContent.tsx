/*
 * Draws an optional title and a Markdown text, and routes each pressed link through the caller
 * first. The caller can keep a link for itself; otherwise it is followed as an outside link.
 */
import {memo, useCallback} from 'react';
import {StyleSheet, Text} from 'react-native';
import {TextMarkDown} from '@/components/elements/TextMarkDown';
import {articleStyles} from '@/components/elements/TextMarkDown/articleStyles';
import {followOutsideLink} from '@/navigation/outsideLinks';
import {Colors, Typography} from '@/theme';

/** The link opens when this says so. */
export type OnLinkPress = (url: string) => boolean;

type PracticePostMarkdownContentProps = {
  title?: string | null;
  content?: string | null;
  onLinkPress?: OnLinkPress;
};

/** A text of a practice, under its title when it has one. */
export const PracticePostMarkdownContent = memo(function PracticePostMarkdownContent({
  title,
  content,
  onLinkPress,
}: PracticePostMarkdownContentProps) {
  // Without a handler the call gives undefined, and ?? turns that into true, so the link is
  // followed. A false from the handler must stay false, which || would not respect.
  const follow = useCallback(
    (url: string) => {
      if (onLinkPress?.(url) ?? true) followOutsideLink(url);
    },
    [onLinkPress],
  );
  return (
    <>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <TextMarkDown text={content} style={markdown} onPressLink={follow} />
    </>
  );
});

const color = Colors.ink900;
/**
 * Built once outside the component, so the style object is the same on each render. The marker
 * replaces the one from articleStyles because it comes after the spread.
 */
const markdown = {...articleStyles, marker: Typography['16b']};

const styles = StyleSheet.create({
  title: {...Typography['16b'], marginTop: 16, marginBottom: 4, marginHorizontal: 16, color},
});
