// What a buyer chooses about a product.
import type {Paint} from '../../../pictures';

export type OptionValue = {
  id: number;
  name: string;
  /** The part of the price that is added for this value. */
  surcharge?: number;
  /** The colour of the product in the picture of this value. */
  paint?: Paint;
};
type Option = {name: string; values: OptionValue[]};

// biome-ignore format: a table
export const options = {
  colour: {name: 'Màu', values: [
    {id: 11, name: 'Hồng', paint: 'pink'}, {id: 12, name: 'Xanh', paint: 'blue'}, {id: 13, name: 'Vàng', paint: 'yellow'},
  ]},
  size: {name: 'Cỡ', values: [
    {id: 21, name: 'S'}, {id: 22, name: 'M'}, {id: 23, name: 'L', surcharge: 0.1},
  ]},
  diaper: {name: 'Cỡ bỉm', values: [
    {id: 31, name: 'S (4-8 kg)'}, {id: 32, name: 'M (6-11 kg)', surcharge: 0.05},
    {id: 33, name: 'L (9-14 kg)', surcharge: 0.1}, {id: 34, name: 'XL (12-17 kg)', surcharge: 0.15},
  ]},
  tin: {name: 'Khối lượng', values: [{id: 41, name: 'Hộp 400 g'}, {id: 42, name: 'Hộp 800 g', surcharge: 0.85}]},
  volume: {name: 'Dung tích', values: [{id: 51, name: '160 ml'}, {id: 52, name: '240 ml', surcharge: 0.15}]},
  pack: {name: 'Quy cách', values: [{id: 61, name: '1 gói'}, {id: 62, name: 'Lốc 3 gói', surcharge: 1.8}]},
} satisfies Record<string, Option>;

export type OptionName = keyof typeof options;
