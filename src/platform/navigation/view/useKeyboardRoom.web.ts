/** A browser takes the keyboard's room from the window. */
export const useKeyboardRoom = () => 0;
