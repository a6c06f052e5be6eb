/*
 * Builds gallery sections for the pieces of a post card: headers and tags, pictures, texts, and
 * the attachments and counters below them. Entries feed fixed samples into the components, and
 * many answer a press with a toast through tell. Pieces that need state or the store have small
 * components here: Bar binds likePost to the store, Collapsible keeps the open flag, and Writing
 * prints what the editor reports.
 */
import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {Editor, type EditorHandle, Mentions, openMention} from '@/components/comments/mentions';
import {ActionButton} from '@/components/elements';
import {
  CardFooter,
  CardHeader,
  CardImage,
  CommentaryContent,
  Comments,
  LightContent,
  ListProduct,
  Statistic,
  Tag,
  TagsTopic,
  TextAdsArticle,
  VideoIndicator,
} from '@/components/PostCards';
import {ADS_TYPE, CONTENT_TYPES} from '@/config/constants';
import {showToast} from '@/navigation';
import {settings} from '@/platform/settings';
import {likePost} from '@/store/posts/actions';
import {Colors, Constants, Typography} from '@/theme';
import {
  authors,
  comments,
  origin,
  photos,
  products,
  sponsored,
  texts,
  topics,
} from '../postSamples';
import {Row} from '../Row';
import type {Section} from '../section';

/**
 * Returns a handler instead of showing the toast itself, so tell('Ảnh') can stand directly in a
 * press prop.
 */
const tell = (message: string) => () => showToast({message});
/**
 * Counts in whole Unix seconds, not milliseconds: two hours ago is the current second minus 7200.
 * The samples in header call it once at module load, so their time doesn't move on while the
 * gallery stays open.
 */
const hoursAgo = (hours: number) => Math.floor(Date.now() / 1000) - hours * 60 * 60;

/** Cards reach from edge to edge. */
const Card = ({children}: {children: ReactNode}) => <View style={styles.card}>{children}</View>;

/**
 * Entries spread this before their own props, so whatever follows wins, as avatar, title and time
 * do in the entry with the long name.
 */
const header = {
  avatar: {uri: authors.lan.avatar},
  title: authors.lan.name,
  time: hoursAgo(2),
  showOptions: true,
  onPressAvatar: tell('Ảnh đại diện'),
  onPressTitle: tell('Tên'),
  onPressOption: tell('Lựa chọn'),
};

type BarProps = {likes?: number; comments?: number; postId?: number; type?: number};

/**
 * The defaults replace only undefined, so likes={0} passes a real zero on and not 9.
 */
function Bar({likes = 9, comments = 1, postId = 3001, type}: BarProps) {
  const dispatch = useDispatch();
  // The initializer runs once for each mounted Bar, so userActions stays the same object from
  // render to render. Its likePost creates the action and dispatches it in one call, with the
  // parameters typed after the action creator.
  const [userActions] = useState(() => ({
    likePost: (...like: Parameters<typeof likePost>) => dispatch(likePost(...like)),
  }));
  // Sharing gets a handler only while type is missing or 0; with any other number onPressShare is
  // undefined.
  return (
    <Statistic
      postId={postId}
      numberLike={likes}
      numberComment={comments}
      isLiked={false}
      postContentType={type}
      userActions={userActions}
      onLikePost={tell('Đã thích')}
      onPressComment={tell('Bình luận')}
      onPressSeeMoreComments={tell('Thảo luận')}
      onPressShare={type ? undefined : tell('Chia sẻ')}
    />
  );
}

/**
 * LightContent doesn't decide here whether it is open: showFull follows isOpen, which starts as
 * false and flips on each press.
 */
function Collapsible() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <LightContent
      title={texts.title}
      content={texts.long}
      showFull={isOpen}
      onPress={() => setIsOpen(!isOpen)}
    />
  );
}

function Writing() {
  // The button reaches the editor through this handle, since the text isn't passed down as a prop.
  // Before the handle is attached, the optional call does nothing.
  const editor = useRef<EditorHandle>(null);
  const [markup, setMarkup] = useState('');
  // No keyword is held as undefined, which is also where hiding the mentions returns it. The note
  // then ends right after the bar.
  const [keyword, setKeyword] = useState<string>();
  return (
    <>
      <Editor
        ref={editor}
        onChangeText={setMarkup}
        onUpdateMentionKeyword={setKeyword}
        onHideMentions={() => setKeyword(undefined)}
        style={styles.field}
      />
      <Text style={styles.note}>{`${markup} | ${keyword ?? ''}`}</Text>
      <ActionButton
        title="NHẮC ĐẾN LAN"
        onPress={() => editor.current?.addMention({id: '2', name: 'Ngọc Lan', obj: 'user'})}
      />
    </>
  );
}

/**
 * The picture of the whole post takes its height from the window's width, which keeps the ratio at
 * 3:2: a window 390 wide gives 390 / 1.5 = 260.
 */
export const PostCards: Section = {
  'A post': () => (
    <Card>
      <CardHeader {...header} hasTick={1} />
      <TagsTopic tags={topics.slice(0, 2)} />
      <LightContent title={texts.title} content={texts.long} onPress={tell('Bài viết')} />
      <CardImage
        source={{uri: photos.wide}}
        width={Constants.windowWidth}
        height={Constants.windowWidth / 1.5}
        onPress={tell('Ảnh')}
      />
      <Bar likes={1500} comments={28} />
      <Comments comments={comments} numberOfLines={2} onPressItem={tell('Mở bình luận')} />
      <CardFooter onPress={tell('Viết bình luận')} />
    </Card>
  ),
  'CardHeader, long name, old post': () => (
    <Card>
      <CardHeader
        {...header}
        avatar={{uri: authors.doctor.avatar}}
        title={authors.doctor.name}
        hasTick={1}
        time={hoursAgo(24 * 8)}
        onPressBack={tell('Quay lại')}
      />
    </Card>
  ),
  'CardHeader, loading': () => (
    <Card>
      <CardHeader isLoading onPressBack={tell('Quay lại')} />
    </Card>
  ),
  // Takes the whole list of topics, whereas the post above shows only the first two.
  TagsTopic: () => (
    <Card>
      <TagsTopic tags={topics} />
    </Card>
  ),
  // The optional access passes an undefined tag if the samples ever hold fewer than three topics.
  // The second Tag has no press handler, which shows the form that can't be pressed.
  Tag: () => (
    <>
      <Tag tag={topics[0]?.name} onPress={tell('Chủ đề')} />
      <Tag tag={topics[2]?.name} />
    </>
  ),
};

/**
 * In the entry with ten pictures each address is also the React key, so the addresses in
 * photos.squares must differ from one another.
 */
export const PostPictures: Section = {
  'CardImage, sensitive': () => (
    <CardImage
      isSensitive
      source={{uri: photos.wide}}
      width={300}
      height={200}
      onPress={tell('Ảnh')}
    />
  ),
  'CardImage, without an address, broken, with a video mark': () => (
    <Row>
      <CardImage source={{uri: ''}} width={100} height={100} />
      <CardImage source={{uri: photos.broken}} width={100} height={100} />
      <CardImage source={{uri: photos.squares[0]}} width={100} height={100}>
        <VideoIndicator size={32} />
      </CardImage>
    </Row>
  ),
  'Ten of them': () => (
    <Row>
      {photos.squares.map(uri => (
        <CardImage key={uri} source={{uri}} width={60} height={60} isSensitive={false} />
      ))}
    </Row>
  ),
};

export const PostTexts: Section = {
  // Presses go to openMention and not to a toast, here and in the next entry. That one spells its
  // markup out: a name in brackets, then a kind, then an id in parentheses, as in user(0) and
  // brand(3).
  Mentions: () => <Mentions value={texts.short} textStyle={styles.text} onPressTag={openMention} />,
  'Mentions, without an owner': () => (
    <Mentions
      value="@[Z]:user(0) và @[B]:brand(3)"
      textStyle={styles.text}
      onPressTag={openMention}
    />
  ),
  'LightContent, collapsible': () => (
    <Card>
      <Collapsible />
    </Card>
  ),
  'LightContent, title alone': () => (
    <Card>
      <LightContent title={'Mẹ ơi '.repeat(55)} content={texts.long} onPress={tell('Bài viết')} />
    </Card>
  ),
  Editor: Writing,
};

/**
 * With as const, itemContainer keeps the literal type 'post_card' and doesn't widen to string. The
 * entry for the practice that is gone gives its own data after the spread, so its changed copy of
 * origin replaces this one.
 */
const question = {data: origin, itemContainer: 'post_card', enableLogImpression: true} as const;

export const PostAttachments: Section = {
  'ListProduct, one': () => (
    <Card>
      <ListProduct data={products.slice(0, 1)} postId={3001} listName="Gallery" />
    </Card>
  ),
  'ListProduct, several': () => (
    <Card>
      <ListProduct data={products} postId={3001} listName="Gallery" />
    </Card>
  ),
  // Covers two shapes of the data: the first names its target with targetType and targetId, while
  // the second has neither and comes with a post whose ads hold a url.
  TextAdsArticle: () => (
    <Card>
      <TextAdsArticle
        data={{
          id: 1,
          content:
            'Còn 20 chỗ cho tối thứ Bảy này, mẹ đăng ký sớm để giữ chỗ đẹp cho cả bố nữa nhé',
          action: 'Đăng ký',
          targetType: ADS_TYPE.article,
          targetId: 3001,
        }}
      />
      <TextAdsArticle
        data={{id: 2, content: 'Nhắn tin cho cô Linh', action: 'Nhắn tin'}}
        post={{...sponsored, ads: {id: 1, url: settings.chatLink}}}
      />
    </Card>
  ),
  'CommentaryContent, a lesson': () => (
    <Card>
      <CommentaryContent {...question} questionableId={5101} questionableType="lesson" />
    </Card>
  ),
  'CommentaryContent, a lesson for sale': () => (
    <Card>
      <CommentaryContent {...question} questionableId={5103} questionableType="lesson" />
    </Card>
  ),
  'CommentaryContent, a practice that is gone': () => (
    <Card>
      <CommentaryContent
        {...question}
        data={{...origin, image: '', title: 'Bài đã gỡ'}}
        questionableId={1}
        questionableType="practice"
      />
    </Card>
  ),
  'Statistic of a question': () => (
    <Card>
      <Bar likes={0} comments={0} type={CONTENT_TYPES.question} />
    </Card>
  ),
  // Relies wholly on the defaults of Bar: 9 likes, 1 comment, post 3001 and no type, so the share
  // handler is present.
  Statistic: () => (
    <Card>
      <Bar />
    </Card>
  ),
};

/**
 * The margin of -16 on both sides makes a card 32 wider than the content box of its parent.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: -16, backgroundColor: Colors.white500},
  text: {...Typography['16r'], color: Colors.ink900},
  field: {borderWidth: 1, borderColor: Colors.ink100, borderRadius: 16},
  note: {...Typography['12r'], color: Colors.ink400, marginTop: 8},
});
