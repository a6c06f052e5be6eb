// Alerts of the browser build, one at a time in the order asked for. The dialog element silences the
// page behind and gives the focus back when it closes.

import {htmlElement} from '../htmlElement.web';
import {dialogStyles} from './dialogStyles';
import type {AlertButton, AlertContent} from './types';

const waiting: AlertContent[] = [];
let isShowing = false;

export function showAlert(content: AlertContent): void {
  waiting.push(content);
  if (!isShowing) showNext();
}

function showNext(): void {
  const next = waiting.shift();
  isShowing = next !== undefined;
  if (next) openDialog(next);
}

/** Left alone, the focus would leave the last button for the browser's own controls. */
function keepFocusInside(event: KeyboardEvent, row: HTMLElement): void {
  const [leaving, entering] = event.shiftKey
    ? [row.firstElementChild, row.lastElementChild]
    : [row.lastElementChild, row.firstElementChild];
  if (document.activeElement !== leaving) return;
  event.preventDefault();
  (entering as HTMLElement).focus();
}

function openDialog({title, message, buttons = []}: AlertContent): void {
  const choices: AlertButton[] = buttons.length > 0 ? buttons : [{text: 'OK'}];
  const dialog = htmlElement('dialog', 'alert');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');

  const close = (choice?: AlertButton) => {
    dialog.close();
    dialog.remove();
    showNext();
    choice?.onPress?.();
  };

  const text = htmlElement('div', 'alert-text');
  if (title) text.append(htmlElement('h2', 'alert-title', title));
  if (message) text.append(htmlElement('p', 'alert-message', message));

  const row = htmlElement('div', choices.length > 2 ? 'alert-buttons stacked' : 'alert-buttons');
  const refusal = choices.length === 1 ? choices[0] : choices.find(c => c.style === 'cancel');
  const main = choices.findLast(choice => choice.style !== 'cancel') ?? choices[0];
  // Enter must not delete anything by itself.
  const focused = (main?.style === 'destructive' && refusal) || main;
  for (const choice of choices) {
    const look = choice.style === 'destructive' ? 'destructive' : choice === main ? 'main' : '';
    const button = htmlElement('button', `alert-button ${look}`, choice.text);
    button.type = 'button';
    button.autofocus = choice === focused;
    button.onclick = () => close(choice);
    row.append(button);
  }

  // Escape and the back gesture mean the cancelling button; a choice that has none must be made.
  const dismiss = (event: Event) => {
    event.preventDefault();
    if (refusal) close(refusal);
  };
  dialog.oncancel = dismiss;
  dialog.onkeydown = event => {
    event.stopPropagation(); // the screens behind have keys of their own
    if (event.key === 'Escape') dismiss(event);
    if (event.key === 'Tab') keepFocusInside(event, row);
  };

  const card = htmlElement('div', 'alert-card');
  card.append(text, row);
  dialog.append(htmlElement('style', '', dialogStyles), card);
  document.body.append(dialog);
  dialog.showModal();
}
