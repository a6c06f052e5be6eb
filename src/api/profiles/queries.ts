// The own profile, the list of banks, and the bank details that were saved last.
import {type QueryClient, useQuery} from '@tanstack/react-query';
import {Storage} from '@/session/Storage';
import type {PayoutBankDetails} from './records';
import {fetchListBank, fetchUserProfile} from './requests';

export const useOwnProfile = () =>
  useQuery({
    queryKey: ['userProfile', Storage.user?.id],
    queryFn: fetchUserProfile,
    refetchOnMount: 'always',
  });

export const useBanks = () =>
  useQuery({queryKey: ['payment', 'info'], queryFn: fetchListBank, refetchOnMount: 'always'});

// The service never sends the details back. This copy goes with the cache at logout.
type Saved = {bank?: PayoutBankDetails};
const savedKey = () => ['myProfile', Storage.user?.id];

export const savedBankDetails = (client: QueryClient) =>
  client.getQueryData<Saved>(savedKey())?.bank;

export const keepBankDetails = (client: QueryClient, bank: PayoutBankDetails) =>
  client.setQueryData<Saved>(savedKey(), before => ({...before, bank}));
