/*
 * Shows a short beginning of a practice with a label that invites to read on. Stories and articles
 * give Markdown, and other types fall back to the guide or the short description as plain text.
 * The label has no press handler, so opening the practice is left to the card around it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {blocksOf, fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {Colors, Typography} from '@/theme';
import {PracticePostMarkdownContent} from './Content/PracticePostMarkdownContent';
import {beginningOf, textOfArticle} from './Content/previews';

type Teased = Pick<PracticeDetailRecord, 'type' | 'guide' | 'content' | 'shortDescription'>;

const LENGTH = 100;

/**
 * Gives undefined for other types and for an article without blocks. The text of a story may be
 * missing too, so the caller tests for a string before it cuts.
 */
function markdownOf({type, content}: Teased) {
  if (type === PRACTICE_TYPE.story) return fieldsOf(content).text;
  const blocks = type === PRACTICE_TYPE.article && blocksOf(content);
  return blocks ? textOfArticle(blocks) : undefined;
}

/** The first lines of a practice, for a card that opens it. */
export function PracticePostItemContent(practice: Teased) {
  // The Markdown is cut by characters and not by its syntax, so a mark that opens before the cut
  // may lose its end.
  const markdown = markdownOf(practice);
  return (
    <View>
      {typeof markdown === 'string' ? (
        <PracticePostMarkdownContent content={beginningOf(markdown, LENGTH)} />
      ) : (
        <Text style={styles.text}>
          {beginningOf(practice.guide || practice.shortDescription || '', LENGTH)}
        </Text>
      )}
      <View style={styles.more}>
        <Text style={styles.label}>Xem thêm</Text>
        <FontIcon name="ic-chevron-right" size={12} color={Colors.primaryA500} />
      </View>
    </View>
  );
}

/**
 * The plain text carries its own side margins of 16, and the label keeps the same distance from
 * the right edge.
 */
const styles = StyleSheet.create({
  text: {...Typography['16r'], marginHorizontal: 16, marginVertical: 8, color: Colors.ink900},
  more: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 16,
  },
  label: {...Typography['14m'], color: Colors.primaryA500},
});
