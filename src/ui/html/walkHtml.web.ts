import type { walkHtml as walkOnPhone } from './walkHtml';

/** The browser's own parser: it runs no script and loads no picture of a text that it only reads. */
export const walkHtml: typeof walkOnPhone = (html, { open, text, close }) => {
  const walk = (node: Node) => {
    if (node.nodeType === Node.TEXT_NODE) text(node.nodeValue ?? '');
    if (!(node instanceof Element)) return;
    open(node.localName, (name) => node.getAttribute(name));
    node.childNodes.forEach(walk);
    close(node.localName);
  };
  new DOMParser().parseFromString(html, 'text/html').body.childNodes.forEach(walk);
};
