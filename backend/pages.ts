/*
 * Answers every address under three site folders with one simple page that names the site and the
 * address. The page talks to the app around it by messages: its buttons post commands out, and a
 * session posted in is listed field by field. No page is stored; heading and commands follow from
 * the path alone.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';

/**
 * The key is the folder in the address, the value the name shown in the header.
 */
const sites = { 'web-app': 'Web app', website: 'Website', 'web-store': 'Web store' };

/** What pages of the web app and the website may ask of the app that shows them. */
const commands = [
  { label: 'Community home', command: { path: 'home' } },
  { label: 'Sign up', command: { path: 'Signup' } },
  { label: 'Assessment page', command: { loginType: 'assessment' } },
];

/** Pages of the product's web sites, which the app shows inside itself. */
export function addPages(app: Hono) {
  for (const [folder, site] of Object.entries(sites)) {
    app.get(`/${folder}/*`, (context) => {
      // Drops the folder and the slashes on both sides of it: for "web-app", 7 + 2 = 9 characters,
      // so "/web-app/news/sports-day" leaves "news/sports-day".
      const address = context.req.path.slice(folder.length + 2);
      // The last part of the address becomes the heading, here "sports day". An address that is
      // empty or ends in a slash has an empty last part, hence || and not ??.
      const name = address.split('/').at(-1)?.replaceAll('-', ' ') || 'home';
      // The web store and the articles get no command buttons.
      return context.html(page(site, name, address, folder !== 'web-store' && !address.startsWith('articles/')));
    });
  }
}

/**
 * The html helper escapes the values put in, so the JSON of a command survives inside its
 * attribute and dataset.command gives it back whole. A withCommands of false prints nothing. In
 * the script, messages go to the native web view if there is one, otherwise to the parent window.
 * A session may arrive as an object or as JSON text; messages without a customUrl are ignored, and
 * a new session replaces the list of the one before.
 */
const page = (site: string, name: string, address: string, withCommands: boolean) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${name}</title>
    <link rel="icon" href="data:," />
    <style>
      body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1d2b3a; }
      header { background: #045baa; border-bottom: 6px solid #41d4ce; color: #fff; padding: 28px 24px; }
      h1 { margin: 0; font-size: 26px; }
      h1::first-letter { text-transform: uppercase; }
      main { padding: 12px 24px; }
      button { background: #045baa; border: 0; border-radius: 22px; color: #fff; font: inherit; margin: 0 8px 8px 0; padding: 10px 18px; }
      dl { display: grid; gap: 4px 16px; grid-template-columns: max-content 1fr; }
      dt { color: #5b6b7b; }
      dd { margin: 0; overflow-wrap: anywhere; }
    </style>
  </head>
  <body>
    <header>${site}<h1>${name}</h1></header>
    <main>
      <p>This page stands in for <b>/${address}</b>.</p>
      ${
        withCommands &&
        commands.map(({ label, command }) => html`<button data-command="${JSON.stringify(command)}">${label}</button>`)
      }
      <h2>Session</h2>
      <dl><dt>Nobody has signed in here.</dt></dl>
    </main>
    <script>
      const app = window.ReactNativeWebView ?? { postMessage: (text) => window.parent.postMessage(text, '*') };
      for (const button of document.querySelectorAll('button')) {
        button.onclick = () => app.postMessage(button.dataset.command);
      }
      addEventListener('message', ({ data }) => {
        const session = typeof data === 'string' && data.startsWith('{') ? JSON.parse(data) : data;
        if (!session?.customUrl) return;
        const list = document.querySelector('dl');
        list.replaceChildren();
        for (const [field, value] of Object.entries(session)) {
          list.append(document.createElement('dt'), document.createElement('dd'));
          list.lastChild.previousSibling.textContent = field;
          list.lastChild.textContent = value;
        }
      });
    </script>
  </body>
</html>`;
