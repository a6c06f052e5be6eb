// Small sums that the domains and their data share.

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Picks by a number, over and over from the start. */
export const inTurn = <Item>(items: readonly Item[], turn: number) =>
  items[turn % items.length] as Item;

/** 150000 is "150.000đ". */
export const inDong = (amount: number) => `${amount.toLocaleString('vi-VN')}đ`;
