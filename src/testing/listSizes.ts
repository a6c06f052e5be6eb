// Nothing has a size under Jest. A test that imports this file before a list makes the list believe
// in rows of 100 points on a screen of 900.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const screen = () => ({x: 0, y: 0, width: 400, height: 900});
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: screen,
    measureFirstChildLayout: screen,
    measureItemLayout: () => ({x: 0, y: 0, width: 400, height: 100}),
  };
});
