// A screen's copy of the cart, and what it knows about how far the copy can be trusted.
import type {CartRecord, CartSelection} from '@/api/cart/records';
import {untilUserLeaves} from '@/session/owner';
import type {AppDispatch} from '@/store';
import {getDataCart, getNumberProductInCart} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {countedLines, EMPTY_CART, narrowed, quantityOf, toCart} from './cartRecord';
import {isQueueBusy, queueDrained} from './changeQueue';

export type CartView = {
  cart?: CartRecord;
  isLoading: boolean;
  selection: CartSelection;
  /** The quantities that the steppers show and the service doesn't hold yet, by line id. */
  counts: Record<number, number>;
  /** There is no bill for the goods in the quantities that are shown. */
  isBillUnknown: boolean;
};

/** The selected lines whose shown quantity the service doesn't hold yet. */
export function unsentLines({cart, selection, counts}: CartView) {
  const lines = cart ? countedLines(narrowed(cart, selection)) : [];
  return lines.filter(line => (counts[line.id] ?? quantityOf(line)) !== quantityOf(line));
}

export type CopyOptions = {
  selection: CartSelection;
  /** Keeps only the selected lines and bundles. */
  narrows?: boolean;
};

/** Only the latest read is answered, whichever copy it is for. */
let latestRead: Promise<unknown> | undefined;

/** A copy that was passed over waits its turn: else two of them would keep passing each other over. */
async function otherReadsEnded() {
  let awaited: typeof latestRead;
  while (awaited !== latestRead) {
    awaited = latestRead;
    await untilUserLeaves(Promise.resolve(awaited));
  }
}

export type CartCopy = ReturnType<typeof createCartCopy>;

export function createCartCopy(dispatch: AppDispatch, {selection, narrows}: CopyOptions) {
  let view: CartView = {isLoading: true, selection, counts: {}, isBillUnknown: false};
  const listeners = new Set<() => void>();
  let reading: Promise<CartRecord | undefined> | undefined;
  /** The cart at the service may differ from the copy. */
  let isInDoubt = false;
  /** The selection or the goods have changed since the bill was made. */
  let isBillOutdated = false;
  /** The service didn't give the bill for the selection or the goods of now. */
  let isBillMissing = false;

  function set(change: Partial<Omit<CartView, 'isBillUnknown'>>) {
    view = {...view, ...change};
    view.isBillUnknown = isBillMissing || unsentLines(view).length > 0;
    for (const listener of listeners) listener();
  }

  function take(whole: CartRecord, {hasBill}: {hasBill: boolean}) {
    const {invoice, discounts = [], coupons = []} = view.cart ?? {};
    const kept = narrows ? narrowed(whole, view.selection) : whole;
    const cart = hasBill ? kept : {...kept, invoice, discounts, coupons};
    const unsent = countedLines(cart).flatMap(line => {
      const count = view.counts[line.id];
      return count === undefined || count === quantityOf(line) ? [] : [[line.id, count]];
    });
    isBillOutdated = !hasBill;
    isBillMissing &&= !hasBill;
    set({cart, isLoading: false, counts: Object.fromEntries(unsent)});
    return cart;
  }

  /** Reads the cart now. Outside a job of the queue use `refresh`, which can't cross a change. */
  function read(): Promise<CartRecord | undefined> {
    const asked = perform(dispatch, getDataCart, view.selection);
    latestRead = asked;
    const own: typeof reading = asked.then(async reply => {
      if (reading !== own) return undefined;
      if (reply.type === 'dropped' && latestRead !== asked) {
        await otherReadsEnded();
        return reading === own ? read() : undefined;
      }
      reading = undefined;
      const cart = reply.type === 'accepted' ? (toCart(reply.data) ?? EMPTY_CART) : undefined;
      if (cart) {
        isInDoubt = false;
        return take(cart, {hasBill: true});
      }
      isBillMissing = isBillOutdated && reply.type !== 'dropped';
      set({isLoading: false});
      return undefined;
    });
    reading = own;
    return own;
  }

  async function readInTurn() {
    if (isQueueBusy()) await queueDrained();
    return read();
  }

  /** Waits for an open read, and reads again if still needed. Says whether the need is met. */
  async function ensure(isNeeded: () => boolean) {
    while (reading) await reading;
    return !isNeeded() || Boolean(await read());
  }

  return {
    get: () => view,
    set,
    take,
    read,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    select(next: CartSelection) {
      isBillOutdated = true;
      set({selection: next});
      return readInTurn();
    },
    /** For when the cart and its count may have changed elsewhere. Resolves with nothing after a failure. */
    refresh() {
      isInDoubt = true;
      if (!view.cart) set({isLoading: true});
      queueDrained().then(() => dispatch(getNumberProductInCart.request()));
      return readInTurn();
    },
    doubt({hasChanged = false} = {}) {
      isInDoubt = true;
      isBillOutdated ||= hasChanged;
    },
    isInDoubt: () => isInDoubt,
    /** A difference may only be worked out from quantities that the service really holds. */
    ensureLines: () => ensure(() => isInDoubt),
    ensureBill: () => ensure(() => isInDoubt || isBillOutdated),
  };
}
