/** A new element of the page, for what the browser build draws outside React. */
export function htmlElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  className: string,
  text = '',
) {
  const created = document.createElement(tag);
  created.className = className;
  created.textContent = text;
  return created;
}
