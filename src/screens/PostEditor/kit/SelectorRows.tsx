// Rows that show what a writer has chosen for her post, and open the screen that chooses it.
import {StyleSheet, Text} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {CREATE_POST_CONTENT_TYPES} from '@/config/constants/content';
import {Colors, Typography} from '@/theme';
import type {GlyphName} from '@/theme/iconFont';

type SelectorRowProps = {
  icon: GlyphName;
  color: string;
  label: string;
  /** Stands in place of the label while nothing is chosen. */
  invitation: string;
  /**
   * Its length decides between label and invitation, not its content: [''] still shows the label,
   * with nothing after it.
   */
  chosen: string[];
  onPress: () => void;
};

/**
 * Draws the row for all three kinds of choice. The names sit in a Text nested in the label's, so
 * both flow on one line and are cut together at its end. With nothing chosen the join is empty and
 * only the invitation is seen.
 */
function SelectorRow({icon, color, label, invitation, chosen, onPress}: SelectorRowProps) {
  // Called below without arguments, so the touch event doesn't get through to onPress.
  const press = usePressDebounce(onPress);
  return (
    <Touchable onPress={() => press()} style={styles.row}>
      <FontIcon
        name={icon}
        size={14}
        color={Colors.white500}
        style={[styles.badge, {backgroundColor: color}]}
      />
      <Text numberOfLines={1} style={styles.label}>
        {chosen.length > 0 ? `${label} ` : invitation}
        <Text style={styles.chosen}>{chosen.join(', ')}</Text>
      </Text>
      <FontIcon name="ic-chevron-right" size={20} color={Colors.ink400} />
    </Touchable>
  );
}

type TopicsProps = {selectedTopics: {name: string}[]; onPressTopics: () => void};

/**
 * Names are trimmed before they get their hash: ' Ăn dặm ' and 'Ngủ ' read as "Chủ đề: #Ăn dặm,
 * #Ngủ".
 */
export const PostEditorTopics = ({selectedTopics, onPressTopics}: TopicsProps) => (
  <SelectorRow
    icon="ic-tag"
    color={Colors.primaryA500}
    label="Chủ đề:"
    invitation="Chọn chủ đề..."
    chosen={selectedTopics.map(({name}) => `#${name.trim()}`)}
    onPress={onPressTopics}
  />
);

type ContentTypeProps = {contentType: number; onPressContentType: () => void};

/**
 * An id that the list lacks gives an empty name instead of failing.
 */
const nameOf = (contentType: number) =>
  CREATE_POST_CONTENT_TYPES.find(({id}) => id === contentType)?.name ?? '';

/**
 * Only an id above zero counts as chosen. So 4 reads "Loại nội dung: Đánh giá", 0 shows the
 * invitation, and an unknown 9 becomes [''], which leaves the label alone.
 */
export const PostEditorContentType = ({contentType, onPressContentType}: ContentTypeProps) => (
  <SelectorRow
    icon="ic-star"
    color={Colors.yellow100}
    label="Loại nội dung:"
    invitation="Chọn loại nội dung..."
    chosen={contentType > 0 ? [nameOf(contentType)] : []}
    onPress={onPressContentType}
  />
);

type AttachmentsProps = {attachments: string[]; onPressAttachments: () => void};

/**
 * Takes plain names rather than product records, and joins them without a hash.
 */
export const PostEditorAttachments = ({attachments, onPressAttachments}: AttachmentsProps) => (
  <SelectorRow
    icon="ic-bag"
    color={Colors.orange400}
    label="Sản phẩm:"
    invitation="Chọn sản phẩm..."
    chosen={attachments.map(name => name.trim())}
    onPress={onPressAttachments}
  />
);

/**
 * The label takes the width left between badge and chevron, which keeps the chevron at the right
 * edge however short the text is.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.black200,
    borderRadius: 8,
  },
  badge: {width: 24, height: 24, borderRadius: 12},
  label: {...Typography['14r'], flex: 1, color: Colors.ink900},
  chosen: {color: Colors.primaryA500},
});
