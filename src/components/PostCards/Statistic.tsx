/*
 * Shows the likes and comments of a post and changes a like at once, before the service has
 * answered. The counters are copied from the props into the state when the component is built;
 * after that they change through presses and through the two update methods, which a parent can
 * call on a ref. Beside the state the class keeps the last confirmed like and the number of the
 * latest press. Both are used when an answer arrives, to settle whether the display goes back and
 * to what.
 */
import {Component} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Button, LikeButton} from '@/components/elements';
import {CONTENT_TYPES} from '@/config/constants/content';
import type {UserActions} from '@/store/users/actions';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {checkShouldComponentUpdate} from '@/utils/helpers/display';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';

type Likes = {numberLike: number; isLiked: boolean};
type StatisticState = Likes & {numberComment: number};

type StatisticProps = StatisticState & {
  postId: number;
  userActions: Pick<UserActions, 'likePost'>;
  /** The service has taken a like. */
  onLikePost?: () => void;
  onPressComment?: () => void;
  onPressSeeMoreComments?: () => void;
  /** Without it there is nothing to share with. */
  onPressShare?: () => void;
  /** A code of CONTENT_TYPES: a question is answered, anything else commented on. */
  postContentType?: number;
  style?: StyleProp<ViewStyle>;
};

const COUNTS = ['numberComment', 'numberLike', 'isLiked'];

/** Likes, comments and sharing of a post, with counters of its own: they start from the props. */
export class Statistic extends Component<StatisticProps, StatisticState> {
  static defaultProps = {postContentType: 0};

  /** What the service holds, for when it refuses a change. */
  private confirmed: Likes;
  /**
   * Rises by one with each press, so an answer can tell whether a later press has followed its
   * own.
   */
  private lastPress = 0;

  constructor(props: StatisticProps) {
    super(props);
    const {numberLike, numberComment, isLiked} = props;
    // Later props do not reach these counters; updateStatistic is the way to bring in newer
    // numbers.
    this.state = {numberLike, numberComment, isLiked};
    this.confirmed = {numberLike, isLiked};
  }

  /** Counts new comments; never takes any away. */
  updateNumberComment = (delta: number) => {
    // The updater form adds to the latest count, so two calls in one batch both take effect: 3
    // with 1 and then 2 makes 6.
    if (delta > 0) this.setState(({numberComment}) => ({numberComment: numberComment + delta}));
  };

  updateStatistic = ({numberLike, numberComment, isLiked}: StatisticState) => {
    // These numbers also become the point to which a refused like returns.
    this.confirmed = {numberLike, isLiked};
    this.setState({numberLike, numberComment, isLiked});
  };

  /** The button has already asked a guest to sign in. */
  onPressLike = () => {
    const isLiked = !this.state.isLiked;
    const numberLike = this.state.numberLike + (isLiked ? 1 : -1);
    const press = ++this.lastPress;
    // The request goes out once the new state is in place, so even an immediate refusal is applied
    // after it and not overwritten by it.
    this.setState({isLiked, numberLike}, () => {
      this.props.userActions.likePost(this.props.postId, isLiked, hasSucceeded => {
        // Noted even when a later press has followed, since that one may be refused. From 5 and
        // not liked, two presses show 6 and then 5; if the first succeeds and the second is
        // refused, the display returns to 6 and liked.
        if (hasSucceeded) this.confirmed = {isLiked, numberLike};
        // An overtaken answer leaves the display to the latest press and does not call onLikePost.
        if (press !== this.lastPress) return;
        // Puts back the like and its number alone: setState merges, so comments counted in the
        // meantime stay.
        if (!hasSucceeded) this.setState(this.confirmed);
        else if (isLiked) this.props.onLikePost?.();
      });
    });
  };

  /**
   * These handlers are looked up in the props at the time of the press, so a new one is used even
   * if the update that brought it was not drawn.
   */
  onPressComment = () => this.props.onPressComment?.();
  onPressSeeMoreComments = () => this.props.onPressSeeMoreComments?.();
  onPressShare = () => this.props.onPressShare?.();

  shouldComponentUpdate(props: StatisticProps, state: StatisticState) {
    const keys = ['postId', ...COUNTS];
    return checkShouldComponentUpdate(props, state, keys, COUNTS, this.props, this.state);
  }

  render() {
    const {numberLike, numberComment, isLiked} = this.state;
    const {postContentType, onPressShare, style} = this.props;
    const isQuestion = postContentType === CONTENT_TYPES.question;
    return (
      <View style={style}>
        {(numberLike > 0 || numberComment > 0) && (
          <View style={styles.counters}>
            {numberLike > 0 && (
              <View style={styles.likes}>
                <Icon source={IconAssets.heart3} width={16} height={16} style={styles.heart} />
                <Text style={styles.count}>
                  {formatNumberInSingleLetterNotation(numberLike)} thích
                </Text>
              </View>
            )}
            {numberComment > 0 && (
              <Button
                label={`${formatNumberInSingleLetterNotation(numberComment)} thảo luận`}
                labelStyle={styles.count}
                onPress={this.onPressSeeMoreComments}
                style={styles.comments}
              />
            )}
          </View>
        )}
        <View style={styles.actions}>
          <LikeButton
            isLike={isLiked}
            size={24}
            label="Thích"
            labelStyle={styles.action}
            onPress={this.onPressLike}
            style={styles.cell}
          />
          <Button
            aria-label={isQuestion ? 'Trả lời' : 'Bình luận'}
            onPress={this.onPressComment}
            style={styles.cell}
          >
            <Icon source={isQuestion ? IconAssets.reply : IconAssets.cmt} fill={Colors.ink900} />
            <Text numberOfLines={1} style={[styles.action, styles.afterIcon]}>
              {isQuestion ? 'Trả lời' : 'Bình luận'}
            </Text>
          </Button>
          {onPressShare ? (
            <Button
              icon="ic-upload"
              iconSize={24}
              label="Chia sẻ"
              labelStyle={styles.action}
              onPress={this.onPressShare}
              style={styles.cell}
            />
          ) : (
            <View style={styles.cell} />
          )}
        </View>
      </View>
    );
  }
}

/**
 * The three cells share the width equally; without sharing, an empty one keeps the other two at a
 * third each.
 */
const styles = StyleSheet.create({
  counters: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8},
  likes: {flexDirection: 'row', alignItems: 'center'},
  heart: {marginRight: 4},
  count: {...Typography['12r'], color: Colors.ink400},
  comments: {marginLeft: 'auto'},
  actions: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.ink50,
  },
  cell: {flex: 1, minHeight: 44},
  action: {...Typography['12m'], color: Colors.ink900},
  afterIcon: {marginLeft: 6, flexShrink: 1},
});
