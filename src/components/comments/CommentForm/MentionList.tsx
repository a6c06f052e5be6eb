import {FlatList, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Colors, theme} from '@/theme';
import {readerFor} from '@/utils/texts';
import {MentionListItem, type SuggestedUser} from './MentionListItem';

type MentionListProps = {
  /** The "@" and what follows it. */
  keyword: string;
  isTrackingStarted: boolean;
  listMentions: readonly SuggestedUser[];
  isLoading?: boolean;
  onSuggestionTap: (user: SuggestedUser & {obj: 'user'}) => void;
  /** Stands above the text instead of floating over it. */
  staticMentionsList?: boolean;
  textHeight?: number;
  suggestionsPanelStyle?: StyleProp<ViewStyle>;
};

/** Whom the user may mean while she writes a mention. */
export function MentionList({
  keyword,
  isTrackingStarted,
  listMentions,
  isLoading = false,
  onSuggestionTap,
  staticMentionsList = false,
  textHeight = 32,
  suggestionsPanelStyle,
}: MentionListProps) {
  if (!isTrackingStarted) return null;
  const query = keyword.slice(1);
  const read = readerFor(query);
  const users = query
    ? listMentions.filter(({name}) => read(name).includes(read(query)))
    : listMentions;
  if (users.length === 0 && !isLoading) return null;
  const place = staticMentionsList
    ? styles.inFlow
    : [styles.floating, {top: textHeight - FLOATING_REACH}];
  return (
    <View style={[styles.panel, place, suggestionsPanelStyle]}>
      <FlatList
        data={users}
        keyExtractor={({id}, index) => `${id}-${index}`}
        renderItem={({item}) => <MentionListItem item={item} onSuggestionTap={onSuggestionTap} />}
        ListEmptyComponent={
          <ProgressBar color={theme.SECONDARY_TEXT_COLOR} style={styles.spinner} />
        }
        initialNumToRender={5}
        maxToRenderPerBatch={6}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

const FLOATING_REACH = 152;

const styles = StyleSheet.create({
  panel: {backgroundColor: Colors.white500},
  inFlow: {height: 160, flexShrink: 1, borderRadius: 6},
  floating: {position: 'absolute', zIndex: 1, height: 120, minWidth: 240, ...Colors.shadow_5},
  spinner: {height: 120},
});
