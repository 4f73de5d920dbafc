const handlers: (() => void)[] = [];

function handleKey(event: KeyboardEvent) {
  // A dialog that is still fading in does not take the key yet.
  if (event.key === 'Escape' && !document.querySelector('[aria-modal="true"]')) handlers.at(-1)?.();
}

/**
 * In a browser Escape is the back key; the latest handler is asked.
 * An open dialog stops the key at the document, so it never gets to the window.
 */
export function handleBackKey(handler: () => void) {
  if (handlers.length === 0) window.addEventListener('keyup', handleKey);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
    if (handlers.length === 0) window.removeEventListener('keyup', handleKey);
  };
}
