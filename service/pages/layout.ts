// The frame of every web page: the application's typeface, colours and buttons, large enough to tap,
// and a way to talk to the application that shows it.

/** Text that is safe inside a page. Values are escaped, what `html` made is not escaped again. */
export type Html = {html: string};

const escapeText = (text: string) =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

function render(value: unknown): string {
  if (Array.isArray(value)) return value.map(render).join('');
  if (value === null || value === undefined || value === false) return '';
  if (typeof value === 'object' && 'html' in value) return String(value.html);
  return escapeText(String(value));
}

export const html = (texts: TemplateStringsArray, ...values: unknown[]): Html => ({
  html: texts.reduce((page, text, index) => page + render(values[index - 1]) + text),
});

const FACES = {400: 'Regular', 500: 'Medium', 700: 'Bold'};

const STYLES = `
${Object.entries(FACES)
  .map(
    ([weight, face]) =>
      `@font-face{font-family:Roboto;font-weight:${weight};src:url(/fonts/Roboto-${face}.ttf)}`,
  )
  .join('\n')}
*{box-sizing:border-box}
[hidden]{display:none!important}
body{margin:0 auto;max-width:480px;padding:16px 16px 32px;font:16px/1.5 Roboto,system-ui,sans-serif;
color:#333;background:#fff}
h1{font-size:22px;line-height:1.3;margin:4px 0 12px}
h2{font-size:17px;margin:24px 0 4px}
p{margin:0 0 12px}
img{display:block;max-width:100%;height:auto;border-radius:14px}
label{display:block;margin:12px 0 4px;font-weight:500}
input,textarea,select{width:100%;min-height:48px;padding:10px 12px;border:1px solid #ddd;
border-radius:10px;font:inherit;color:inherit;background:#fff}
input:focus,textarea:focus,select:focus,button:focus-visible{outline:2px solid #FE5588;outline-offset:1px}
button,.button{display:block;width:100%;min-height:44px;margin-top:12px;padding:10px 16px;border:0;
border-radius:23px;background:#F06292;color:#fff;font:inherit;font-weight:700;
text-align:center;text-decoration:none;cursor:pointer}
button.plain{background:none;color:#666}
button.row{display:flex;gap:12px;align-items:center;text-align:left;color:inherit;background:#fff;
border:1px solid #eee;border-radius:14px;font-weight:400}
.row img{border-radius:50%}
.card{border:1px solid #eee;border-radius:14px;padding:14px;margin:12px 0}
.card b{display:block}
.total,.line{display:flex;justify-content:space-between;align-items:center;gap:12px}
.line img{flex:none}
.muted{color:#666;font-size:14px}
[role=status]{margin-top:16px;min-height:24px}`;

/** A control with `data-message` sends that JSON; `send` does the same from a page's own script. */
const SCRIPT = `
let receiver = window.ReactNativeWebView ?? window.opener ?? window.parent;
function send(message) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) receiver.postMessage(text);
  else if (receiver !== window) receiver.postMessage(text, '*');
}
document.addEventListener('click', event => {
  const control = event.target.closest('[data-message]');
  if (control) send(JSON.parse(control.dataset.message));
});`;

type Page = {
  title: string;
  body: Html;
  /** Runs once the page is there. */
  script?: string;
  /** The address of what cards show that lead to the page. */
  picture?: string;
};

export const page = ({title, body, script = '', picture}: Page): string =>
  `<!doctype html>${
    html`<html lang="vi"><head><meta charset="utf-8"><title>${title}</title>
      <meta name="viewport" content="width=device-width, initial-scale=1">
      ${picture && html`<meta property="og:image" content="${picture}">`}
      <style>${{html: STYLES}}</style></head>
      <body><main><h1>${title}</h1>${body}</main>
      <script>${{html: SCRIPT + script}}</script></body></html>`.html
  }`;
