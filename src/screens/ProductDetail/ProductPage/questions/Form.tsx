// The field in which a user asks about a product.
import {type InfiniteData, useQueryClient} from '@tanstack/react-query';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {UploadMediaAsset} from '@/api/composer/records';
import {FIRST_PLACE} from '@/api/paging';
import type {NewComment, PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import {productKeys} from '@/api/shop/productQueries';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {POST_TYPE} from '@/config/constants/content';
import {TOPIC_ID_COMMENT_PRODUCT} from '@/config/constants/shop';
import {pushModal, requireLogin} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {keepUnsent} from '@/session/unsent';
import {uploadPost} from '@/store/uploads/actions';
import {Colors, Typography} from '@/theme';
import type {Engaging} from '../section';

type Pages = InfiniteData<PostRecord[]>;

/**
 * Appends to the end of the first page and leaves the later ones as they are: [[a, b], [c]]
 * becomes [[a, b, q], [c]]. Without a cached list it builds a single page with its page parameter.
 * It copies and never mutates, since observers of the cache rely on new references to notice a
 * change.
 */
function withQuestion(cached: Pages | undefined, question: PostRecord): Pages {
  const [first = [], ...others] = cached?.pages ?? [];
  return {
    pages: [[...first, question], ...others],
    pageParams: cached?.pageParams ?? [FIRST_PLACE],
  };
}

/**
 * Fills in the fields an upload needs from a partly known image. Width and height use ||, so a 0
 * is replaced too; with both unknown the photo counts as a square with the window's width.
 */
function photoOf(image: Partial<UploadMediaAsset>, usualSide: number): UploadMediaAsset {
  const now = Date.now();
  return {
    id: String(now),
    creationTime: now,
    modificationTime: now,
    uri: image.uri ?? '',
    filename: image.filename ?? '',
    width: image.width || usualSide,
    height: image.height || usualSide,
    mediaType: 'photo',
    duration: 0,
  };
}

export function Form({product, logEngagementEvent}: Engaging & {product: Id}) {
  const dispatch = useDispatch();
  const client = useQueryClient();
  const {width} = useWindowDimensions();
  /** What could not be posted is there again when the field opens. */
  const form = `product question ${product}`;

  // Runs when the modal hands over a comment. The event is logged before the check for emptiness,
  // so an empty attempt is reported as well, though nothing is uploaded.
  function send(comment: NewComment) {
    const {content, image} = comment;
    logEngagementEvent('Send question');
    if (!content && !image?.uri) return;
    const question = {
      desc: content ?? '',
      topicId: [TOPIC_ID_COMMENT_PRODUCT],
      type: POST_TYPE.productQnA,
      products: [Number(product)],
    };
    // A question without a picture passes undefined, not an empty list.
    const photos = image?.uri ? [photoOf(image, width)] : undefined;
    // Called with the outcome of the upload. A failure keeps the comment under the form's name.
    // Success adds the returned post to the cached questions, so it appears without another fetch;
    // success without a post leaves the cache alone.
    function onEnd(ok: boolean, post?: PostRecord) {
      if (!ok) keepUnsent(form, comment);
      if (!ok || !post) return;
      client.setQueryData<Pages>(productKeys.questions(product), pages =>
        withQuestion(pages, post),
      );
    }
    // Here content is the whole comment, picture included, and not just its text.
    const written = {form, content: comment};
    dispatch(uploadPost(question, photos, 'photo', onEnd, {form, written}));
  }

  // Passed to requireLogin and not called directly, so the login check comes first. The modal gets
  // the same form name under which send keeps a failed comment; the two must stay equal for it to
  // be found again.
  function write() {
    pushModal(Screens.CommentModal, {
      placeholder: 'Viết câu hỏi của mẹ...',
      form,
      onSendComment: send,
    }).catch(() => {});
  }

  return (
    <View style={styles.row}>
      <Avatar source={{uri: Storage.user?.avatar ?? ''}} size={32} />
      <TapArea onPress={() => requireLogin(write)} style={styles.field}>
        <Text style={styles.hint}>Đặt câu hỏi về sản phẩm tại đây</Text>
      </TapArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  field: {
    flex: 1,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.ink100,
  },
  hint: {...Typography['14r'], color: Colors.ink400},
});
