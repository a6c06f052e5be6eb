// Where the pinned posts of a class are taken down, and others are pinned.
import {useState} from 'react';
import {Keyboard} from 'react-native';
import {TabPages} from '@/components/lists/TabPages';
import {EvenTabBar} from '@/components/lists/TabPages/EvenTabBar';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {ClassAddPostPage} from './ClassAddPostPage';
import {ClassPinnedPostPage} from './ClassPinnedPostPage';

const TABS = [
  {key: '0', title: 'Đã ghim'},
  {key: '1', title: 'Thêm mới'},
];

export function ClassStickyPostManager({classId}: ScreenProps<typeof Screens.ClassStickyManager>) {
  const [index, setIndex] = useState(0);
  function show(tab: number) {
    Keyboard.dismiss();
    setIndex(tab);
  }
  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={show}
      renderTabBar={() => (
        <EvenTabBar tabs={TABS} index={index} select={show} color={Colors.ink900} />
      )}
      renderPage={({key}) =>
        key === '0' ? (
          <ClassPinnedPostPage classId={classId} onPressAdd={() => show(1)} />
        ) : (
          <ClassAddPostPage classId={classId} onPinned={() => show(0)} />
        )
      }
    />
  );
}
