/*
 * Plays a user's moves on the platform's own host and checks when `showWhenFree` and
 * `alertWhenFree` let something appear, and when they give up. Each test starts from a new root
 * with two tabs, opens or closes screens by their component ids, and then looks at what is open or
 * at the promised result.
 */
import {showAlert} from '@/platform/alert';
import {host} from '@/platform/navigation';
import {stack} from './layouts';
import {Screens} from './Screens';
import {alertWhenFree, showWhenFree} from './showWhenFree';
import {unlessMoved} from './unlessMoved';

// No hook here clears the recorded calls, so the tests that expect no alert stand before the one
// that expects it.
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));

const PAGE = 'page';
const {ModalSuccessLoyalty: POINTS, ModalEnglishCompleted: PRAISE, BubbleAds: AD} = Screens;

for (const name of [PAGE, POINTS, PRAISE, AD]) host.registerScreen(name, () => () => null);

const page = (id: string) => ({kind: 'screen', name: PAGE, id}) as const;
/**
 * A dialog that stays away gives no event to wait for, so a short timer lets pending promises
 * finish first.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 5));

/** The dialogs that are open now; those that come after them can't be told. */
const shown = async (...ids: string[]) => {
  await settled();
  return ids.filter(host.isOpen);
};

beforeEach(async () => {
  const children = ['home', 'shop'].map(id => stack(page(id)));
  await host.setRoot({kind: 'tabs', id: 'tabs', children});
});

it('waits until what lies over the place is closed, and shows one dialog after the other', async () => {
  await host.showModal(page('hers'));
  // Neither call is awaited: both stay pending until 'hers' is closed, which happens only further
  // down.
  showWhenFree('home', PRAISE);
  showWhenFree('home', POINTS);
  expect(await shown(PRAISE, POINTS)).toEqual([]);
  await host.dismissModal('hers');
  expect(await shown(PRAISE, POINTS)).toEqual([PRAISE]);
  await host.dismissModal(PRAISE);
  expect(await shown(PRAISE, POINTS)).toEqual([POINTS]);
});

it('is not held up by one that waits at another place', async () => {
  // PRAISE asks while 'home' is still free, but 'hers' covers it before the dialog opens, so it
  // has to wait.
  showWhenFree('home', PRAISE);
  await host.showModal(page('hers'));
  showWhenFree('hers', POINTS);
  expect(await shown(PRAISE, POINTS)).toEqual([POINTS]);
  await host.dismissModal(POINTS);
  await host.dismissModal('hers');
  expect(await shown(PRAISE, POINTS)).toEqual([PRAISE]);
});

it('belongs to the opener of a screen that closes itself', async () => {
  await host.push('home', page('practice'));
  const opener = host.openerOf('practice');
  // The dialog waits at the screen below, which `pop` uncovers. 'practice' itself is gone by then
  // and could not hold it.
  const isShown = showWhenFree(opener, PRAISE);
  host.pop('practice');
  expect(await isShown).toBe(true);
});

const leave: [string, () => Promise<unknown>][] = [
  ['opened another screen', () => host.push('home', page('next'))],
  [
    'gone to another tab',
    async () => host.mergeOptions('tabs', {bottomTabs: {currentTabIndex: 1}}),
  ],
  ['signed out', () => host.setRoot(page('login'))],
];

// The answer must be false at once. A wait for her return would leave these awaits hanging.
it.each(leave)('never shows to a user who has %s', async (_case, go) => {
  await go();
  expect(await showWhenFree('home', PRAISE)).toBe(false);
  await alertWhenFree('home', {message: 'too late'});
  expect(showAlert).not.toHaveBeenCalled();
});

it('shows a message of the system at its place too', async () => {
  await alertWhenFree('home', {message: 'in time'});
  expect(showAlert).toHaveBeenCalledWith({message: 'in time'});
});

it('is dropped when the dialog before it leads to another screen', async () => {
  await showWhenFree('home', PRAISE);
  // POINTS waits behind PRAISE and must not slip into the gap between its closing and the push
  // that follows.
  const isShown = showWhenFree('home', POINTS);
  // As `closeModal` does it: the next screen follows once the dialog is gone.
  host.dismissModal(PRAISE).then(() => host.push('home', page('next')));
  expect(await isShown).toBe(false);
});

it('counts as no move of the user, unlike what she opens herself', async () => {
  // The lookup has to start before the dialog opens, so that the opening falls within its 5 ms.
  // `showWhenFree` notes AD as `lastShown`, so 'product' survives; a direct `showModal` notes
  // nothing, and the result is dropped.
  const slow = () => unlessMoved(settled().then(() => 'product'));
  const first = slow();
  await showWhenFree('home', AD);
  expect(await first).toBe('product');
  const second = slow();
  await host.showModal(page('hers'));
  expect(await second).toBeUndefined();
});
