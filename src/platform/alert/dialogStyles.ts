/** The alert stands outside React and below the theme, so it brings its own small sheet. */
export const dialogStyles = `
.alert {
  position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none;
  margin: 0; padding: 24px; border: 0; box-sizing: border-box;
  display: flex; align-items: center; justify-content: center;
  background: rgba(0, 0, 0, 0.45); font-family: 'Roboto-Regular', Roboto, sans-serif;
  animation: alert-in 0.15s ease-out;
}
.alert::backdrop { background: transparent; }
.alert-card {
  display: flex; flex-direction: column; width: 100%; max-width: 320px; max-height: 100%;
  overflow: hidden; border-radius: 14px; background: #fff; color: #263238;
  box-shadow: 0 8px 32px rgba(0, 0, 0, 0.2);
}
.alert-text { overflow-y: auto; padding: 24px 20px 20px; text-align: center; }
.alert-title { margin: 0; font: 18px/26px 'Roboto-Bold', Roboto, sans-serif; }
.alert-message {
  margin: 0; font-size: 15px; line-height: 22px; white-space: pre-line; overflow-wrap: anywhere;
}
.alert-title + .alert-message { margin-top: 8px; color: #546e7a; }
.alert-buttons { display: flex; flex-shrink: 0; gap: 8px; padding: 0 16px 16px; }
.alert-buttons.stacked { flex-direction: column; }
.alert-button {
  flex: 1 1 0; min-width: min-content; min-height: 44px; padding: 10px 12px; border: 0;
  border-radius: 10px; cursor: pointer; background: #eceff1; color: #263238;
  font: 15px/22px 'Roboto-Medium', Roboto, sans-serif;
  -webkit-tap-highlight-color: transparent;
}
.stacked .alert-button { flex: none; }
.alert-button.main { background: #fe5588; color: #fff; }
.alert-button.destructive { background: #ffebee; color: #d32f2f; }
.alert-button:active { opacity: 0.7; }
.alert-button:focus-visible { outline: 2px solid #263238; outline-offset: 2px; }
@keyframes alert-in { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) { .alert { animation: none; } }
`;
