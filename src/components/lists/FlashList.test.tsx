/*
 * Checks the list against renders that overlap: an urgent one that comes while a longer page waits
 * in a transition, and size reports for rows already gone. A Hold after the list lets the list
 * render, yet keeps that render from being committed while its promise is open.
 */
import '@/testing/listSizes';
import {act, render} from '@testing-library/react';
import {startTransition, use} from 'react';
import {type LayoutChangeEvent, View, type ViewProps} from 'react-native';
import {aPage, deferred} from '@/testing/builders';
import {FlashList} from './FlashList';

type Row = {id: number};

/** React renders the list before this, and can't commit it until the promise is kept. */
function Hold({until}: {until?: Promise<void>}) {
  if (until) use(until);
  return null;
}

/** What tells the list the size of each row that was ever drawn. */
let tellSizes: NonNullable<ViewProps['onLayout']>[] = [];
beforeEach(() => {
  tellSizes = [];
});

function Cell({onLayout, children}: ViewProps) {
  // Handlers pile up over a whole test, so those of rows that have since gone can still be called.
  if (onLayout) tellSizes.push(onLayout);
  return <View>{children}</View>;
}

const page = (rows: Row[], until?: Promise<void>) => (
  <>
    <FlashList
      data={rows}
      keyExtractor={({id}) => String(id)}
      CellRendererComponent={Cell}
      renderItem={({item}) => <p>{item.id}</p>}
    />
    <Hold until={until} />
  </>
);

it.each([
  ['the same rows', (rows: Row[]) => rows],
  ['a row less', (rows: Row[]) => rows.slice(1)],
])('can be drawn with %s while a further page waits in a transition', async (_name, edit) => {
  const first = aPage(3);
  const longer = aPage(6);
  const {promise, resolve} = deferred<void>();
  const {container, rerender} = render(page(first));

  await act(async () => startTransition(() => rerender(page(longer, promise))));
  await act(async () => rerender(page(edit(first))));
  expect(container.textContent).toContain('23');

  await act(async () => resolve());
  await act(async () => rerender(page(longer)));
  // The order in the document is left open, so the digits are sorted before they are compared.
  expect([...container.textContent].sort().join('')).toBe('123456');
  // The added rows must go into the list's copy, not into the caller's own array.
  expect(first).toHaveLength(3);
});

it.each([
  ['is drawn', undefined],
  ['waits in a transition', deferred<void>().promise],
])('hears of the size of rows that are gone while its shorter form %s', async (_name, until) => {
  const {container, rerender} = render(page(aPage(6)));
  // With the promise that is never kept, the six rows stay committed; without one, the two rows
  // replace them.
  await act(async () => startTransition(() => rerender(page(aPage(2), until))));
  const layout = {x: 0, y: 0, width: 400, height: 130};
  await act(async () => {
    // The loop runs over a copy, since cells that are drawn again push more handlers.
    for (const tellSize of [...tellSizes]) tellSize({nativeEvent: {layout}} as LayoutChangeEvent);
  });
  await act(async () => rerender(page(aPage(3))));
  expect([...container.textContent].sort().join('')).toBe('123');
});
