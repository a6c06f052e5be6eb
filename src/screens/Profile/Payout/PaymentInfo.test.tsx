import {QueryClient} from '@tanstack/react-query';
import {act, fireEvent, screen} from '@testing-library/react';
import {keepBankDetails} from '@/api/profiles/queries';
import {request} from '@/api/request';
import {host} from '@/navigation/fakeHost';
import {Storage} from '@/session/Storage';
import {keepUnsent} from '@/session/unsent';
import {renderScreen} from '@/testing/renderScreen';
import {PaymentInfo} from './PaymentInfo';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));

const nameless = {id: 1, name: 'Ngân hàng Á Châu', shortName: null};
const bac = {id: 2, name: 'Ngân hàng Bac A', shortName: 'BAC'};
const texts = {accountNumber: '123', accountName: 'HA', branch: 'Huế'};

it('gives refused details back beside a saved bank without a short name, in their shape only', () => {
  jest.mocked(request).mockResolvedValue({status: 1, data: [nameless, bac]});
  const queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}}});
  queryClient.setQueryData(['payment', 'info'], [nameless, bac]);
  keepBankDetails(queryClient, {bankId: nameless.id, ...texts});
  keepUnsent('payout', {...texts, bank: bac.name});
  keepUnsent('payout', {...texts, bank: bac, accountNumber: '456', disabled: false});
  renderScreen(<PaymentInfo componentId="screen" />, {queryClient});
  expect(screen.getByRole('button', {name: bac.name})).toBeTruthy();
  expect(screen.getByDisplayValue('456')).toBeTruthy();
});

it('locks the details while they are saved, and frees them after a refusal', async () => {
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  const queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}}});
  queryClient.setQueryData(['payment', 'info'], [bac]);
  keepUnsent('payout', {...texts, bank: bac, disabled: false});
  renderScreen(<PaymentInfo componentId="screen" />, {queryClient});
  const locked = () =>
    screen.getAllByRole<HTMLInputElement>('textbox').map(field => field.readOnly);
  const chooseBank = () => fireEvent.click(screen.getByRole('button', {name: bac.name}));

  let refuse = (_answer: unknown) => {};
  jest.mocked(request).mockReturnValue(
    new Promise(resolve => {
      refuse = resolve;
    }),
  );
  await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Hoàn thành'})));
  expect(locked()).toEqual([true, true, true]);
  chooseBank();
  expect(host.push).not.toHaveBeenCalled();

  await act(async () => refuse({status: 0}));
  expect(locked()).toEqual([false, false, false]);
});
