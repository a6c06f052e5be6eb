// In a wide browser window the application stands in a frame of a phone's size. A phone has none.
export const standsInPhoneFrame = () => false;
export const PhoneFrame = () => null;
