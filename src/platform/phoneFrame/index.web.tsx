// In a wide browser window the application stands in a frame of a phone's size: this page shows
// itself once more in an inner window, so that every measure of the window is that of a phone. The
// outer page starts nothing but the frame.
import {useEffect, useRef} from 'react';

const WIDE = 600;

export const standsInPhoneFrame = () => window === window.top && window.innerWidth >= WIDE;

const css = `
  .phone-ground {position: fixed; inset: 0; display: grid; place-items: center; background: linear-gradient(160deg, #FFF1F5, #F3F0FF)}
  .phone {width: 390px; height: min(844px, 100dvh - 32px); border: 0; border-radius: 28px; background: #fff; box-shadow: 0 0 0 8px #fff, 0 24px 64px rgba(108, 52, 80, 0.24)}
  @media (max-width: ${WIDE - 1}px) {.phone {width: 100%; height: 100%; border-radius: 0; box-shadow: none}}
`;

export function PhoneFrame() {
  const inner = useRef<HTMLIFrameElement>(null);
  useEffect(() => inner.current?.focus(), []);
  return (
    <div className="phone-ground">
      <style>{css}</style>
      <iframe
        ref={inner}
        className="phone"
        title={document.title}
        src={window.location.href}
        allow="autoplay; camera; clipboard-read; clipboard-write; fullscreen; microphone; web-share"
        onLoad={() => inner.current?.focus()}
      />
    </div>
  );
}
