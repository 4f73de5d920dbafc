// On a wide browser window the page's body is a phone-wide frame (public/index.html); the app lives in that frame.
const { clientWidth, clientHeight } = document.body;

export const appWindow = { width: clientWidth, height: clientHeight, pixelRatio: window.devicePixelRatio };
