import {useState} from 'react';
import {EmptyList, ListEnd, ScrollableTabBar} from '@/components/elements';
import type {Section} from '../section';

const tabs = [
  'Tất cả',
  'Dinh dưỡng',
  'Thai giáo',
  'Chăm sóc bé',
  'Sức khoẻ mẹ',
  'Đồ dùng',
  'Góc tâm sự',
].map(title => ({title}));

function Tabs() {
  const [active, setActive] = useState(0);
  return (
    <ScrollableTabBar
      data={tabs}
      activeTabIndex={active}
      onChangeTab={(_, index) => setActive(index)}
    />
  );
}

const emptyOf = (type: string) => [`EmptyList, ${type}`, () => <EmptyList type={type} />] as const;

export const Lists: Section = {
  ScrollableTabBar: Tabs,
  ...Object.fromEntries(
    ['post', 'user', 'picture', 'comment', 'product', 'cart', 'coupon', 'course'].map(emptyOf),
  ),
  ListEnd: () => <ListEnd />,
};
