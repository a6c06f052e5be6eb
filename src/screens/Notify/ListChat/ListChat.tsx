// Where a new chat begins: the people whom the user follows, and a search over everybody.
import {type ReactElement, type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {useDispatch} from 'react-redux';
import type {FollowListUser} from '@/api/profiles/records';
import {clipped} from '@/components/elements/clipped';
import {EmptyList} from '@/components/elements/EmptyList';
import {SearchFrame} from '@/components/elements/SearchFrame';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import type {PagedListState} from '@/components/lists/pagedListState';
import {usePagedList} from '@/components/lists/usePagedList';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {loadListFollowingUserData, pageOfPeople} from '@/store/profiles/follows';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {openChat} from '../openChat';
import {ItemListUserChat} from './ItemListUserChat';
import {useUserSearch} from './useUserSearch';

/** A followed user's picture is `image`, a found one's `avatar`. */
type Contact = Pick<FollowListUser, 'id' | 'name' | 'image'> & {avatar?: string | null};

const SLIDE = {duration: 200};

/**
 * The text is the only state here, and both the search list and the slide follow from it. The
 * followed people load whatever the text is, so clearing the field brings their list back instead
 * of starting a new one.
 */
export function ListChat({componentId}: ScreenProps<typeof Screens.ListUserChat>) {
  const dispatch = useDispatch<AppDispatch>();
  const [text, setText] = useState('');
  const found = useUserSearch(text);
  const followed = usePagedList({
    endsOn: 'emptyPage',
    load: page => dispatch(pageOfPeople(loadListFollowingUserData, page)),
  });
  // Each pane gets its own index minus this position. With no text the places are 0 and 1, so the
  // contacts are in view and the results wait one width to the right; with text they are -1 and 0,
  // so the contacts leave to the left as the results come in.
  const position = text ? 1 : 0;

  return (
    <SearchFrame
      componentId={componentId}
      placeholder="Tìm kiếm người dùng"
      searchText={text}
      onChange={setText}
    >
      <View style={[styles.panes, clipped]}>
        <Pane place={0 - position}>
          <Contacts
            list={followed}
            header={<Text style={styles.title}>Gợi ý</Text>}
            emptyText="Bạn chưa theo dõi người dùng nào!"
          />
        </Pane>
        <Pane place={1 - position}>
          {text ? <Contacts list={found} emptyText="Không tìm thấy người dùng nào!" /> : null}
        </Pane>
      </View>
    </SearchFrame>
  );
}

/** `place` counts in widths of the window: the pane is in view at 0. */
function Pane({place, children}: {place: number; children: ReactNode}) {
  // On a window 400 wide, a place of -1 gives -400. A pane out of view stays mounted and merely
  // turns transparent, which is why it is also hidden from screen readers by `aria-hidden`.
  const left = place * Dimens.width;
  const slide = useAnimatedStyle(
    () => ({
      opacity: withTiming(left === 0 ? 1 : 0, SLIDE),
      transform: [{translateX: withTiming(left, SLIDE)}],
    }),
    [left],
  );
  return (
    <Animated.View aria-hidden={place !== 0} style={[StyleSheet.absoluteFill, slide]}>
      {children}
    </Animated.View>
  );
}

/**
 * Being outside the component, this and `renderItem` keep their identity while the user types, so
 * a new letter alone gives the rows no new handler. The chat gets the one receiver, with the same
 * name as its title.
 */
const chatWith = (id: number, name: string, image: string) =>
  openChat({receivers: [{id, name, image}], title: name});

/**
 * `??` passes over null and undefined only: an `image` that is an empty string is kept, even where
 * there is an `avatar`.
 */
const renderItem = ({item: {id, name, image, avatar}}: {item: Contact}) => (
  <ItemListUserChat id={id} name={name ?? ''} image={image ?? avatar ?? ''} onPress={chatWith} />
);

type ContactsProps = {list: PagedListState<Contact>; header?: ReactElement; emptyText: string};

const Contacts = ({list, header, emptyText}: ContactsProps) => (
  <PagedList
    list={list}
    renderItem={renderItem}
    ListHeaderComponent={header}
    empty={<EmptyList type="user" label={emptyText} />}
    loadingMore={null}
    canRefresh={false}
    {...dragHidesKeyboard}
  />
);

const styles = StyleSheet.create({
  panes: {flex: 1},
  title: {...Typography['14m'], color: Colors.ink400, paddingHorizontal: 16, paddingTop: 12},
});
