// A notification as a card at the top of the page, drawn without the application's own screens,
// so that it lies above all of them. It goes by a swipe, by its button, or by itself.
import {htmlElement} from '../htmlElement.web';

type Card = {title: string; message: string; onPress(): void};

/**
 * Milliseconds, counted from the start again each time the timer is restarted.
 */
const TIME_SHOWN = 6000;
const SWIPE_DISTANCE = 40;

/**
 * The list lets pointer events through to the page and only the cards take them. Without
 * `touch-action:none` the browser could use a drag for scrolling and cancel the pointer events
 * that the swipe needs.
 */
const STYLES = `
.notification-cards{position:fixed;z-index:2147483000;top:max(8px,env(safe-area-inset-top));left:8px;
right:8px;display:flex;flex-direction:column;gap:8px;pointer-events:none;font-family:Roboto-Regular,
Roboto,sans-serif}
.notification-card{pointer-events:auto;display:flex;align-items:flex-start;background:#fff;
border-radius:14px;box-shadow:0 4px 20px rgba(0,0,0,.18);touch-action:none;max-width:480px;width:100%;
margin:0 auto;animation:notification-in .25s ease-out;transition:transform .2s,opacity .2s}
.notification-card button{border:0;background:none;font:inherit;text-align:left;cursor:pointer}
.notification-open{flex:1;min-width:0;padding:12px 0 12px 16px;border-radius:14px;color:#333}
.notification-open b,.notification-open span{display:-webkit-box;-webkit-box-orient:vertical;
overflow:hidden;overflow-wrap:anywhere;font-size:14px;line-height:20px}
.notification-open b{-webkit-line-clamp:1;font-family:Roboto-Medium,Roboto,sans-serif;font-weight:500}
.notification-open span{-webkit-line-clamp:2;color:#666}
.notification-close{width:44px;height:44px;font-size:20px!important;color:#666}
@keyframes notification-in{from{transform:translateY(-120%)}}
@media (prefers-reduced-motion:reduce){.notification-card{animation:none;transition:none}}`;

export function showCard({title, message, onPress}: Card): void {
  const card = htmlElement('div', 'notification-card');
  const open = htmlElement('button', 'notification-open');
  open.append(htmlElement('b', '', title), htmlElement('span', '', message));
  const closeButton = htmlElement('button', 'notification-close', '×');
  closeButton.setAttribute('aria-label', 'Đóng thông báo');
  card.append(open, closeButton);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const hold = () => clearTimeout(timer);
  const close = () => {
    hold();
    // Otherwise a closed card would go on starting timers whenever the page changes between hidden
    // and visible.
    document.removeEventListener('visibilitychange', startTimer);
    card.remove();
  };
  // Clears the old timer first, so one card never has two running. While the page is hidden none
  // is started, and a card raised then gets its full time once the page is visible.
  const startTimer = () => {
    hold();
    if (!document.hidden) timer = setTimeout(close, TIME_SHOWN);
  };

  const swiped = followSwipe(card, close);
  open.onclick = () => {
    // A short drag can still end in a click on the button. After 20 pixels sideways the card
    // stays, but that click must not open it.
    if (swiped()) return;
    close();
    onPress();
  };
  closeButton.onclick = close;
  // A card under the pointer does not run out; when the pointer leaves, the whole time begins
  // anew.
  card.onpointerenter = card.onfocus = hold;
  card.onpointerleave = card.onblur = startTimer;
  document.addEventListener('visibilitychange', startTimer);
  startTimer();
  cardList().append(card);
}

/** Moves the card with the finger; tells whether the last touch was a swipe and no tap. */
function followSwipe(card: HTMLElement, close: () => void): () => boolean {
  let start: {x: number; y: number} | undefined;
  let far = false;
  card.addEventListener('pointerdown', ({clientX: x, clientY: y}) => {
    start = {x, y};
    far = false;
  });
  card.addEventListener('pointermove', event => {
    // A mouse also sends moves without a pressed button; only those after a pointerdown count.
    if (!start) return;
    const x = event.clientX - start.x;
    // Downward movement is cut to 0, so the card follows only upwards and sideways.
    const y = Math.min(0, event.clientY - start.y);
    // Stays true until the next pointerdown, even if the finger returns to where it began.
    far ||= Math.max(Math.abs(x), -y) > 8;
    // Follows the larger direction alone: 10 to the right and 25 up gives translateY(-25px).
    card.style.transform = -y > Math.abs(x) ? `translateY(${y}px)` : `translateX(${x}px)`;
    if (Math.max(Math.abs(x), -y) > SWIPE_DISTANCE) close();
  });
  // A swipe of 40 pixels or less springs back. `far` is kept, because the click comes after
  // pointerup and still asks for it.
  const release = () => {
    start = undefined;
    card.style.transform = '';
  };
  card.addEventListener('pointerup', release);
  card.addEventListener('pointercancel', release);
  return () => far;
}

/**
 * Empties the list but leaves it in the page, so cardList finds it again and does not add the
 * styles twice.
 */
export const closeCards = () => document.querySelector('.notification-cards')?.replaceChildren();

function cardList(): HTMLElement {
  const existing = document.querySelector<HTMLElement>('.notification-cards');
  if (existing) return existing;
  const list = htmlElement('div', 'notification-cards');
  // Screen readers say what is added here.
  list.setAttribute('role', 'status');
  document.head.append(htmlElement('style', '', STYLES));
  document.body.append(list);
  return list;
}
