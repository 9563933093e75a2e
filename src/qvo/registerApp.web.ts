import { registerRootComponent } from 'expo';

import { App } from './App';

const WIDEST_PHONE = 600;

/** Shows the app in a frame as wide as a phone, and its address in the address bar. */
function showFrame() {
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = 'Orva';
  frame.style.cssText =
    'display: block; border: 0; width: 390px; height: min(844px, 100vh); margin: 0 auto';
  document.body.replaceChildren(frame);
  document.body.style.cssText = 'display: block; margin: 0; background: lightgray';
  setInterval(() => {
    const address = frame.contentWindow?.location.href;
    if (address && address !== window.location.href) window.history.replaceState(null, '', address);
  }, 500);
}

/** A wide browser window would stretch the app to a width that no phone has. */
export function registerApp() {
  if (window.innerWidth > WIDEST_PHONE && window.top === window) showFrame();
  else registerRootComponent(App);
}
