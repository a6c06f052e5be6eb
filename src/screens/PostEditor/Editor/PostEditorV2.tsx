import {useRef, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {TabPages} from '@/components/lists/TabPages';
import {EvenTabBar} from '@/components/lists/TabPages/EvenTabBar';
import {CONTENT_TYPES} from '@/config/constants/content';
import {backToTabRoot, Navigation, type ScreenProps, showToast} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {uploadPost} from '@/store/uploads/actions';
import {Colors} from '@/theme';
import {PostButton} from '../kit/PostButton';
import {CourseCheck} from './CourseCheck';
import {assetsOf, type Draft, formOf, payloadOf, whatIsMissing} from './draft';
import {PostEditor, type PostEditorHandle} from './PostEditor';

const TABS = [
  {key: 'share', title: 'Cộng đồng', contentType: CONTENT_TYPES.article},
  {key: 'question', title: 'Hỏi chuyên gia', contentType: CONTENT_TYPES.question},
];
const QUESTION = 1;

/** Where a user writes a post for the community, or a question to the experts. */
export function PostEditorV2(props: ScreenProps<typeof Screens.Post>) {
  const {componentId, onStartUploadCallback, onSubmitPostCallback} = props;
  const dispatch = useDispatch();
  const [index, setIndex] = useState(props.contentType === CONTENT_TYPES.question ? QUESTION : 0);
  const [hasCourse, setHasCourse] = useState(true);
  const editors = useRef<(PostEditorHandle | null)[]>([]);
  const isPosted = useRef(false);

  // A slip of the thumb must not cost what was written: then only the arrow and "Đăng" leave.
  useAndroidBackHandler(() => {
    Keyboard.dismiss();
    return editors.current.some(editor => editor && !editor.isEmpty());
  }, componentId);

  function post(draft: Draft, contentType: number) {
    Keyboard.dismiss();
    const message = whatIsMissing(draft);
    if (message) showToast({message});
    if (message || isPosted.current) return false;
    isPosted.current = true;

    const payload = payloadOf(draft, contentType, props);
    const assets = assetsOf(draft.media, Date.now());
    onStartUploadCallback?.(payload);
    const written = {form: formOf(contentType, props), content: draft};
    const options = {pushNotify: true, written};
    dispatch(uploadPost(payload, assets, draft.media.kind, onSubmitPostCallback, options));
    if (props.disableBackToTabRootAfterSubmitPost) {
      goBack(componentId);
    } else {
      Navigation.popToRoot(componentId).catch(() => {});
      backToTabRoot();
    }
    return true;
  }

  return (
    <View style={styles.screen}>
      <ScreenHeader
        title="Tạo bài viết"
        onBack={() => goBack(componentId)}
        right={
          <PostButton
            disabled={index === QUESTION && !hasCourse}
            onPress={() => editors.current[index]?.handlePressPost()}
          />
        }
      />
      <TabPages
        tabs={TABS}
        index={index}
        onIndexChange={setIndex}
        renderTabBar={bar => <EvenTabBar {...bar} textStyle={styles.tabTitle} />}
        renderPage={({contentType}, page) => (
          <>
            <PostEditor
              ref={editor => {
                editors.current[page.index] = editor;
              }}
              form={formOf(contentType, props)}
              onPost={draft => post(draft, contentType)}
            />
            {page.index === QUESTION && <CourseCheck onHasCourse={setHasCourse} />}
          </>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  tabTitle: {textTransform: 'capitalize'},
});
