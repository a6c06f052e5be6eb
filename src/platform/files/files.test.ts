const homeOf = (install: string) => `/var/mobile/Containers/Data/Application/${install}`;

jest.mock('expo-file-system', () => ({
  Paths: {cache: {uri: 'file:///var/mobile/Containers/Data/Application/B-2/Library/Caches/'}},
  Directory: class {},
  File: class {
    exists: boolean;
    constructor(address: string) {
      this.exists = address.endsWith('/B-2/Library/Caches/kept%201.jpg');
    }
  },
}));

// By its full name, since a browser's file stands beside it.
const {findAgain} = jest.requireActual<typeof import('.')>('./index.ts');

it.each([
  [
    `file://${homeOf('A-1')}/Library/Caches/kept%201.jpg`,
    `file://${homeOf('B-2')}/Library/Caches/kept%201.jpg`,
  ],
  [`${homeOf('A-1')}/Library/Caches/kept 1.jpg`, `${homeOf('B-2')}/Library/Caches/kept 1.jpg`],
  [`file://${homeOf('A-1')}/Library/Caches/dropped.jpg`, undefined],
  ['file:///data/user/0/app/cache/dropped.jpg', undefined],
])('after an update a phone finds %s at %s', (saved, today) => {
  expect(findAgain(saved)).toBe(today);
});
