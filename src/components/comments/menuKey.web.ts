/** In a browser a right click and the menu key do what a long press does. */
export const menuKey = (open: () => void) => ({
  onContextMenu(event: Event) {
    event.preventDefault();
    open();
  },
});
