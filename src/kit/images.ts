/** The image table: every loaded picture by its id. The loader fills it before the first symbol is built. */

export type Picture = (HTMLImageElement | ImageBitmap | HTMLCanvasElement) & { readonly width: number; readonly height: number };

export const images: Record<string, Picture | undefined> = Object.create(null);
