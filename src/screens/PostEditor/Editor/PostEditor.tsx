import {type Ref, useImperativeHandle, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {BottomInset} from '@/components/elements/BottomInset';
import {GrowingInput} from '@/components/elements/GrowingInput';
import {useDraft} from '@/components/hooks/useDraft';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {showToast} from '@/navigation';
import {isLogin, showLogin} from '@/navigation/guards';
import {Colors, Typography} from '@/theme';
import {MediaStrip} from '../Media/MediaStrip';
import {type Draft, NO_MEDIA} from './draft';
import {PostEditorTopicList} from './PostEditorTopicList';

const PLACEHOLDER = 'Nhập nội dung bài viết';

export type PostEditorHandle = {handlePressPost: () => void; isEmpty: () => boolean};

type PostEditorProps = {
  ref: Ref<PostEditorHandle>;
  /** Names what it holds: a draft that was refused comes back. */
  form: string;
  /** Tells whether the draft is on its way. */
  onPost: (draft: Draft) => boolean;
};

const isFree = ({text, media}: Draft) => !text && media.items.length === 0;

/** The editing area of one tab. It keeps its own text, topics and media. */
export function PostEditor({ref, form, onPost}: PostEditorProps) {
  const [isTaking, setIsTaking] = useState(false);
  const draft = useDraft<Draft>({
    form,
    shape: {text: '', topics: [{name: ''}], media: {kind: '', items: [{uri: ''}]}},
    blank: {text: '', topics: [], media: NO_MEDIA},
    isFree,
    isBrief: true,
  });
  const {text, topics, media} = draft.content;
  const setTopics = useLatestCallback((topics: Draft['topics']) =>
    draft.change(all => ({...all, topics})),
  );
  const setMedia = useLatestCallback((edit: (media: Draft['media']) => Draft['media']) =>
    draft.change(all => ({...all, media: edit(all.media)})),
  );

  function handlePressPost() {
    if (isTaking) return showToast({message: 'Đang tải ảnh hoặc video, bạn vui lòng đợi ...'});
    if (isLogin()) {
      if (onPost(draft.content)) draft.finish(draft.content);
      return;
    }
    draft.keep();
    showLogin();
  }
  const isEmpty = () => isFree(draft.content) && topics.length === 0;
  useImperativeHandle(ref, () => ({handlePressPost, isEmpty}));

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={styles.media}>
        <MediaStrip media={media} onChange={setMedia} isTaking={isTaking} onTaking={setIsTaking} />
      </View>
      {topics.length > 0 && (
        <View style={styles.tags}>
          {topics.map(({id, name}) => (
            <Text key={id} style={styles.tag}>
              #{name}
            </Text>
          ))}
        </View>
      )}
      <View style={styles.text}>
        <GrowingInput
          minHeight={146}
          aria-label={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          value={text}
          onChangeText={text => draft.change(all => ({...all, text}))}
        />
      </View>
      <PostEditorTopicList chosen={topics} onChange={setTopics} />
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  media: {borderBottomWidth: 1, borderBottomColor: Colors.black200},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingTop: 12},
  tag: {
    ...Typography['14m'],
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
  text: {paddingHorizontal: 16, paddingVertical: 12},
});
