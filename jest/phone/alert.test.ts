import {AppState, type AppStateStatus} from 'react-native';
import {showAlert} from '@/platform/alert';
import {alert} from './standIns/alert';

it('says what has come in the background once she is back', () => {
  const states = jest.spyOn(AppState, 'addEventListener');
  function turnTo(state: AppStateStatus) {
    AppState.currentState = state;
    for (const [, listener] of states.mock.calls) listener(state);
  }
  turnTo('background');
  showAlert({title: 'Xóa tài khoản thành công!'});
  expect(alert.shown).toBeUndefined();
  turnTo('active');
  expect(alert.shown).toMatchObject({title: 'Xóa tài khoản thành công!'});
});
