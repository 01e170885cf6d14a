/** How canvases are made: the page's own way, until a headless run sets another. */
export const canvases = {
  make(width: number, height: number): HTMLCanvasElement {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    // This keeps it off the graphics chip, where a device that is short of memory would wipe it for good.
    canvas.getContext('2d', { willReadFrequently: true });
    return canvas;
  },
};
