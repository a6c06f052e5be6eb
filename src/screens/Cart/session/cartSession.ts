// What the buyer does to the lines of the cart, on the cart screen and at the checkout alike.
import type {CartItem, CartRecord} from '@/api/cart/records';
import {pushModal, pushToProductDetail, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {
  updateBundleProductVariantInCart,
  updateProductVariantInCart,
  updateQualityProduct,
} from '@/store/cart/actions';
import {perform, type Reply} from '@/store/cart/operation';
import {type CartCopy, type CopyOptions, createCartCopy, unsentLines} from './cartCopy';
import {countedLines, quantityOf, toCart} from './cartRecord';
import {inTurn} from './changeQueue';
import {cartItemTraits, logCartEvent} from './events';

/** Taps on a stepper are sent as one difference, this long after the last of them. */
const TAP_PAUSE = 500;

export type SessionOptions = CopyOptions & {
  /** The toast for a quantity that the service didn't take, where it gives no reason. */
  quantityFailure: string;
  /** Takes what is left once a line or a bundle has been removed. */
  onRemoved?: (left?: CartRecord) => void;
};

export type CartSession = ReturnType<typeof createCartSession>;

/** The copies of all screens that show the cart: the checkout lies on top of the cart screen. */
const openCopies = new Set<CartCopy>();

/** What the buyer is told when a change has failed. */
type Failure = string | undefined;

export function createCartSession(dispatch: AppDispatch, options: SessionOptions) {
  const copy = createCartCopy(dispatch, options);
  const pauses = new Map<number, ReturnType<typeof setTimeout>>();

  const isOpen = () => openCopies.has(copy);
  const lines = (cart = copy.get().cart) => (cart ? countedLines(cart) : []);
  const lineOf = (lineId: number) => lines().find(({id}) => id === lineId);
  const countOf = (line: CartItem) => copy.get().counts[line.id] ?? quantityOf(line);

  /** The other screens that show the cart read it again, at the latest when they need it. */
  function tellOthers({hasChanged}: {hasChanged: boolean}) {
    for (const other of openCopies) {
      if (other === copy) continue;
      other.doubt({hasChanged});
      if (!isOpen()) other.refresh();
    }
  }

  /** Takes over the answer to a change. Its bill covers only the lines that the request named. */
  async function conclude(
    reply: Reply<unknown>,
    {namedIds = [] as number[], failure = options.quantityFailure} = {},
  ): Promise<Failure> {
    const isAccepted = reply.type === 'accepted';
    // Without an answer the change may have been made all the same.
    tellOthers({hasChanged: isAccepted});
    if (!isAccepted) {
      if (isOpen()) copy.refresh();
      else copy.doubt();
      return (reply.type === 'failed' && reply.message) || failure;
    }
    const cart = toCart(reply.data);
    const {selectedProductIds = [], selectedBundleIds = []} = copy.get().selection;
    const hasBill = selectedBundleIds.length === 0 && selectedProductIds.join() === namedIds.join();
    if (cart) copy.take(cart, {hasBill});
    else copy.doubt({hasChanged: true});
    if (isOpen() && !(cart && hasBill)) await copy.read();
    return undefined;
  }

  function reportRemoval(cart: CartRecord, line: CartItem) {
    const removed = cart.bundle.find(({products}) => products.includes(line))?.products ?? [line];
    logCartEvent('remove_from_cart', cart, {items: cartItemTraits(removed, [])});
  }

  /** Brings the service's quantity of a line to what its stepper shows. Runs inside a job. */
  async function sendQuantity(lineId: number, {isRemoval = false} = {}): Promise<Failure> {
    if (!(await copy.ensureLines())) return options.quantityFailure;
    const {cart, selection} = copy.get();
    const line = lineOf(lineId);
    if (!cart || !line) return undefined;
    const quantity = isRemoval ? 0 : countOf(line);
    const difference = quantity - quantityOf(line);
    if (difference === 0) return undefined;

    const named = options.narrows || line.isProductKey ? undefined : selection.selectedProductIds;
    const reply = await perform(dispatch, updateQualityProduct, {
      quantity,
      params: {
        cartItemId: lineId,
        numberProductIncrement: difference,
        ...(named && {selectedCartItemIds: named}),
      },
    });
    if (isRemoval && reply.type === 'accepted') reportRemoval(cart, line);
    return conclude(reply, {namedIds: named});
  }

  async function change(job: () => Promise<Failure>) {
    const failure = await inTurn(job);
    if (failure) showToast({message: failure});
    return !failure;
  }

  function cancelPause(lineId: number) {
    clearTimeout(pauses.get(lineId));
    pauses.delete(lineId);
  }

  function endPause(lineId: number) {
    cancelPause(lineId);
    const line = lineOf(lineId);
    if (line && countOf(line) !== quantityOf(line)) change(() => sendQuantity(lineId));
  }

  const unsentIds = () => unsentLines(copy.get()).map(({id}) => id);

  /** Sends every quantity of the selected lines that is shown and not held yet. Runs inside a job. */
  async function sendUnsent(): Promise<Failure> {
    for (const lineId of unsentIds()) {
      const failure = await sendQuantity(lineId);
      if (failure) return failure;
    }
    return unsentIds().length > 0 ? options.quantityFailure : undefined;
  }

  /** The taps on lines that are not selected go on waiting, and hold up nothing. */
  const cancelPauses = () => unsentIds().forEach(cancelPause);

  return {
    copy,
    dispatch,
    isOpen,
    tellOthers,
    sendUnsent,
    cancelPauses,

    /** Returns the way to close the session, which sends the taps that still wait. */
    open() {
      openCopies.add(copy);
      return () => {
        openCopies.delete(copy);
        for (const lineId of [...pauses.keys()]) endPause(lineId);
      };
    },

    /** A tap on the stepper of a line, or of a bundle's key product. */
    step(lineId: number, step: number) {
      const line = lineOf(lineId);
      if (!line) return;
      cancelPause(lineId);
      const count = countOf(line) + step;
      if (count > 0) {
        copy.set({counts: {...copy.get().counts, [lineId]: count}});
        pauses.set(
          lineId,
          setTimeout(() => endPause(lineId), TAP_PAUSE),
        );
        return;
      }
      pushModal(Screens.ConfirmModal, {
        title: 'Xóa sản phẩm khỏi giỏ hàng?',
        async confirm() {
          const isRemoved = await change(() => sendQuantity(lineId, {isRemoval: true}));
          if (isRemoved && isOpen()) options.onRemoved?.(copy.get().cart);
        },
        // A logout closes the question too.
        cancel: () => isOpen() && endPause(lineId),
      }).catch(() => {}); // The question is open already.
    },

    /** Says whether the service now holds every quantity that is shown. */
    async flush() {
      cancelPauses();
      return unsentIds().length === 0 || change(sendUnsent);
    },

    changeVariant(cartItemId: number, line: CartItem, variantId: number) {
      if (!copy.get().cart?.id) return;
      const {id: lineId, productId, isProductKey, sku} = line;
      const variant = {cartItemId, variantId, lineId, variantName: sku?.name};
      change(async () => {
        await copy.ensureLines();
        return conclude(
          await (isProductKey
            ? perform(dispatch, updateProductVariantInCart, variant)
            : perform(dispatch, updateBundleProductVariantInCart, {...variant, productId})),
          {failure: 'Cập nhật biến thể thất bại'},
        );
      });
    },

    /** On its page the product can be added once more. */
    openProduct({productId}: CartItem) {
      copy.doubt();
      pushToProductDetail(productId);
    },
  };
}
