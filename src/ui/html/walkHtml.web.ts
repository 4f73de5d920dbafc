import type { walkHtml as walkOnPhone } from './walkHtml';

/** The browser's own parser: it runs no script and loads no picture of a text that it only reads. */
export const walkHtml: typeof walkOnPhone = (html, { open, text, close }) => {
  // The last is next; a name stands for the end of its tag. Calls within calls would break on tags nested too deep.
  const steps: (Node | string)[] = [new DOMParser().parseFromString(html, 'text/html').body];
  for (let step = steps.pop(); step !== undefined; step = steps.pop()) {
    if (typeof step === 'string') close(step);
    else if (step instanceof Element) {
      const element = step;
      open(element.localName, (name) => element.getAttribute(name));
      steps.push(element.localName);
      for (let child = element.lastChild; child; child = child.previousSibling) steps.push(child);
    } else if (step.nodeType === Node.TEXT_NODE) text(step.nodeValue ?? '');
  }
};
