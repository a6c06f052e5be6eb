/*
 * Drives the browser alert through the page itself: it opens alerts, clicks buttons by their text
 * or sends a key, and reads which dialogs are left. The queue of waiting alerts lives in the
 * module and outlasts a test, so a test has to close its last dialog, or the alerts of the next
 * one would wait behind it.
 */
import {showAlert} from './index';

const dialogs = () => [...document.querySelectorAll('dialog')];
const press = (text: string) =>
  [...document.querySelectorAll('button')].find(button => button.textContent === text)?.click();
const pressEscape = () =>
  dialogs()[0]?.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape', cancelable: true}));

describe('showAlert in a browser', () => {
  it('shows overlapping alerts one after the other', () => {
    const onPress = jest.fn();
    showAlert({message: 'một', buttons: [{text: 'Ok', onPress}]});
    showAlert({title: 'hai'});
    expect(dialogs().map(dialog => dialog.getAttribute('aria-label'))).toEqual(['một']);

    press('Ok');
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(dialogs().map(dialog => dialog.getAttribute('aria-label'))).toEqual(['hai']);

    // The alert "hai" named no buttons, so it got the default one. The match is exact: this is not
    // the "Ok" above.
    press('OK');
    expect(dialogs()).toEqual([]);
  });

  it('takes Escape for the cancelling button, and insists where there is none', () => {
    const onCancel = jest.fn();
    const onDelete = jest.fn();
    showAlert({
      message: 'Xoá?',
      buttons: [
        {text: 'Huỷ', style: 'cancel', onPress: onCancel},
        {text: 'Xoá', onPress: onDelete},
      ],
    });
    pressEscape();
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(dialogs()).toEqual([]);

    showAlert({message: 'Chọn', buttons: [{text: 'A'}, {text: 'B'}]});
    pressEscape();
    expect(dialogs()).toHaveLength(1);
    // Closes the dialog that Escape left open, which also frees the queue for the next test.
    press('A');
    expect(onDelete).not.toHaveBeenCalled();
  });

  it('shows markup as text', () => {
    showAlert({message: '<img src=x onerror=alert(1)>'});
    expect(document.querySelector('dialog img')).toBeNull();
    press('OK');
  });
});
