// What a browser does by itself, and an application shouldn't.
import {Image} from 'expo-image';

// A screen reader reads out the address of a picture that has no description, not even an empty one.
Object.assign(Image, {defaultProps: {accessibilityLabel: ''}});

// Two quick clicks on a button would mark the texts of the screen that it opens.
document.addEventListener('mousedown', event => {
  const target = event.target as Element;
  if (event.detail > 1 && !target.closest('input, textarea')) event.preventDefault();
});

// The keyboard takes its room from the window; not every browser then keeps the field in sight.
window.addEventListener('resize', () => {
  const focused = document.activeElement;
  if (focused?.matches('input, textarea')) focused.scrollIntoView({block: 'nearest'});
});
