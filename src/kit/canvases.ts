/** How canvases are made: the page's own way, until a headless run sets another. */
export const canvases = {
  make(width: number, height: number): HTMLCanvasElement {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },
};
