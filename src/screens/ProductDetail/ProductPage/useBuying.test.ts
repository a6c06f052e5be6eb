import {host} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import {renderScreenHook} from '@/testing/renderScreen';
import {useBuying} from './useBuying';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it('lets her choose a variant also while the variants are still being read', () => {
  const {result} = renderScreenHook(
    () =>
      useBuying({
        product: {id: 107, variant: {id: 10701, name: 'Hồng, S'}},
        visit: {traits: {}},
        logEngagementEvent: () => {},
      }),
    {analytics: {properties: () => ({screen: null, source_screen: null})}},
  );
  result.current.addToCart('Add to cart');
  const sheet = expect.objectContaining({name: Screens.ProductElementPickerModal});
  expect(host.showModal).toHaveBeenCalledWith(expect.objectContaining({children: [sheet]}));
});
