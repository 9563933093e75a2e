// The phone app is never a page inside another one.
export const isInIframe = () => false;
export const isIOSWebView = () => false;
export const isAndroidWebView = () => false;
