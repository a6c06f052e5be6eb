// What the shop advertises: landing pages, banners and the menu of its home.

import {liesIn} from './categories';
import type {Product} from './products';

/** Where a banner leads. The numbers are the application's kinds of ads. */
export const TARGET = {product: 2, landingPage: 7, flashSale: 22};

export type Campaign = {
  title: string;
  text: string;
  /** The small pictures of its banner. */
  icons: string[];
  colours: [from: string, to: string];
};

export type LandingPage = Campaign & {id: number; has: (product: Product) => boolean};

const inCategories =
  (...ids: number[]) =>
  ({category}: Product) =>
    ids.some(id => liesIn(category, id));

// biome-ignore format: a table
export const landingPages: LandingPage[] = [
  {id: 1, title: 'Tuần lễ ăn dặm', text: 'Giảm 15% với mã ANDAM15', icons: ['bowl-with-spoon', 'carrot', 'avocado'], colours: ['#FF8A50', '#FFB74D'], has: inCategories(1)},
  {id: 2, title: 'Sẵn sàng đi sinh', text: 'Đủ đồ cho mẹ và bé', icons: ['handbag', 'baby-bottle', 'socks'], colours: ['#FE5588', '#FF93B3'], has: inCategories(5, 21, 22, 16)},
  {id: 3, title: 'Chơi mà học', text: 'Giảm 20.000đ với mã VUICHOI', icons: ['teddy-bear', 'drum', 'books'], colours: ['#3D8BFD', '#7CC4FA'], has: inCategories(4)},
  {id: 4, title: 'Dưới 99k', text: 'Món nhỏ dùng mỗi ngày', icons: ['shopping-bags', 'soap', 'spoon'], colours: ['#1FAE7A', '#6FD6A8'], has: ({price, bestPrice}) => (bestPrice ?? price) <= 99000},
  {id: 5, title: 'Mua là có quà', text: 'Quà xinh cho bé yêu', icons: ['wrapped-gift', 'duck', 'balloon'], colours: ['#8B5CF6', '#C4A5FA'], has: ({giftId}) => Boolean(giftId)},
];

// biome-ignore format: a table
export const flashSaleCampaign: Campaign =
  {title: 'Flash sale', text: 'Giờ vàng giảm đến 50%', icons: ['high-voltage', 'shopping-bags', 'fire'], colours: ['#F4402E', '#FF8A3D']};

/** Offered to whoever wants to ask the experts and has no course. */
// biome-ignore format: a table
export const expertCampaign: Campaign =
  {title: 'Hỏi chuyên gia', text: 'Mẹ đăng ký khoá học để hỏi nhé!', icons: ['woman-health-worker-light', 'two-hearts', 'stethoscope'], colours: ['#FE5588', '#FF93B3']};

export const findLandingPage = (id: unknown) => landingPages.find(page => page.id === Number(id));

const MENU_TARGET = {landingPage: 1, flashSale: 2, category: 3};

// biome-ignore format: a table
export const topMenu: [name: string, icon: string, type: number, value: number][] = [
  ['Flash sale', 'high-voltage', MENU_TARGET.flashSale, 0],
  ['Dưới 99k', 'shopping-bags', MENU_TARGET.landingPage, 4],
  ['Sữa bột', 'glass-of-milk', MENU_TARGET.category, 11],
  ['Bỉm, tã', 'briefs', MENU_TARGET.category, 21],
  ['Đồ đi sinh', 'handbag', MENU_TARGET.landingPage, 2],
  ['Ăn dặm', 'bowl-with-spoon', MENU_TARGET.landingPage, 1],
  ['Mua là có quà', 'wrapped-gift', MENU_TARGET.landingPage, 5],
  ['Đồ chơi', 'teddy-bear', MENU_TARGET.category, 4],
  ['Vitamin', 'pill', MENU_TARGET.category, 61],
  ['Khoá học', 'graduation-cap', MENU_TARGET.category, 9],
];

/** The categories that have a box on the home, with the landing pages of its banners. */
export const advertisedCategories = [
  {id: 1, pages: [1, 4]},
  {id: 4, pages: [3]},
  {id: 5, pages: [2, 5]},
];
