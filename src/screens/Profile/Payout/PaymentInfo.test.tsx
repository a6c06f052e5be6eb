import {QueryClient} from '@tanstack/react-query';
import {screen} from '@testing-library/react';
import {keepBankDetails} from '@/api/profiles/queries';
import {request} from '@/api/request';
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
