/** The page's elements, and what all of the page does. Without a page, as in tests, nothing happens. */

export const element = (id: string): HTMLElement | null => globalThis.document?.getElementById(id) ?? null;

export const show = (id: string, shown: boolean): void => void element(id)?.classList.toggle('hidden', !shown);

export const hideMouse = (): void => globalThis.document?.body.classList.add('no-pointer');
export const showMouse = (): void => globalThis.document?.body.classList.remove('no-pointer');

/** The page itself neither scrolls nor selects nor opens menus: children press long and with all fingers. */
export function holdStill(): void {
  const prevent = (event: Event): void => event.preventDefault();
  document.addEventListener('touchmove', prevent, { passive: false });
  document.addEventListener('contextmenu', prevent);
}
