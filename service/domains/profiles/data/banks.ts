// The banks that commission can be paid to.
const BANKS: [shortName: string, name: string][] = [
  ['Vietcombank', 'Ngoại thương Việt Nam'],
  ['VietinBank', 'Công Thương Việt Nam'],
  ['BIDV', 'Đầu tư và Phát triển Việt Nam'],
  ['Agribank', 'Nông nghiệp và Phát triển Nông thôn Việt Nam'],
  ['Techcombank', 'Kỹ thương Việt Nam'],
  ['MB', 'Quân đội'],
  ['ACB', 'Á Châu'],
  ['VPBank', 'Việt Nam Thịnh Vượng'],
  ['Sacombank', 'Sài Gòn Thương Tín'],
  ['TPBank', 'Tiên Phong'],
  ['VIB', 'Quốc tế Việt Nam'],
  ['HDBank', 'Phát triển Thành phố Hồ Chí Minh'],
  ['SHB', 'Sài Gòn - Hà Nội'],
  ['MSB', 'Hàng Hải Việt Nam'],
  ['OCB', 'Phương Đông'],
  ['SeABank', 'Đông Nam Á'],
];

/**
 * The id is the one-based place in the list, so Vietcombank is 1 and SeABank is 16. A bank
 * inserted or moved anywhere but at the end changes the ids after it, and those are what
 * applications send back.
 */
export const banks = BANKS.map(([shortName, name], index) => ({
  id: index + 1,
  name: `Ngân hàng ${name}`,
  shortName,
}));
