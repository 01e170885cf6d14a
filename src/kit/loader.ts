/** Loads every file that a manifest names: pictures into the image table, sounds into the player. */
import { images, pictureFrom } from './images.ts';
import { type Loop, player } from './sound.ts';

export interface Asset {
  /** The file's path from the page. */
  src: string;
  id: string;
  loop?: Loop;
}

/** So many files at a time. */
const PARALLEL = 20;
/** When not a byte of any file has come for so long, nothing more will. A single file may just be waiting for its turn. */
const STALLED = 10_000;

const isSound = ({ src }: Asset): boolean => src.endsWith('.mp3');

export class Loader {
  /** Unknown until the manifest has been read. */
  private missing: Set<Asset> | undefined;
  private total = 0;
  private rounds = 0;

  /** `others` are loaded beside those of the manifest. */
  constructor(private readonly manifest: string, private readonly others: readonly Asset[] = [], private readonly keep = store) {}

  /**
   * Loads what is still missing and tells the share loaded, from 0 to 1. A sound that can't be had is left out.
   * Without a picture there is no playing: then the promise fails, and a later call goes on from there.
   */
  async load(onProgress: (share: number) => void): Promise<void> {
    await this.round(onProgress).catch(() => {});
    if (this.missing?.size !== 0) await this.round(onProgress);
    const left = [...this.missing!];
    if (!left.length) return;
    const picture = left.find((asset) => !isSound(asset));
    if (picture) throw new Error(`${picture.src} can't be had`);
    console.warn(`Left out: ${left.map(({ src }) => src).join(', ')}`);
    onProgress(1);
  }

  /** One try for every missing file. */
  private async round(onProgress: (share: number) => void): Promise<void> {
    const line = new Line(this.rounds++ > 0);
    try {
      const missing = (this.missing ??= await this.readManifest(line));
      const waiting = [...missing].values();
      await Promise.all(Array.from({ length: PARALLEL }, async () => {
        for (const asset of waiting) {
          await line.get(asset.src).then((file) => this.keep(asset, file)).then(() => {
            missing.delete(asset);
            onProgress(1 - missing.size / this.total);
          }, () => {});
        }
      }));
    } finally {
      line.close();
    }
  }

  private async readManifest(line: Line): Promise<Set<Asset>> {
    const { manifest }: { manifest: Asset[] } = JSON.parse(await (await line.get(this.manifest)).text());
    // Pictures last: a network that goes midway then leads to another try, and not to a silent game.
    const all = new Set([...manifest.filter(isSound), ...manifest, ...this.others]);
    this.total = all.size;
    return all;
  }
}

/** Fetches files, and gives them all up once nothing moves. */
class Line {
  private readonly open = new Set<XMLHttpRequest>();
  private watch: ReturnType<typeof setTimeout> | undefined;
  private isClosed = false;

  constructor(private readonly isRetry: boolean) {}

  /** Not with `fetch`, which tells of progress only to those who take every piece into the page's own memory. */
  get(url: string): Promise<Blob> {
    return new Promise((resolve, reject) => {
      if (this.isClosed) throw new Error('The network has stalled');
      const request = new XMLHttpRequest();
      request.open('GET', url);
      // What came broken may have been kept by the browser.
      if (this.isRetry) request.setRequestHeader('Cache-Control', 'no-cache');
      request.responseType = 'blob';
      request.onprogress = () => this.moved();
      request.onloadend = () => {
        this.open.delete(request);
        // A network that wants a login answers everything with its own page.
        if (request.status === 200 && request.response?.type.startsWith('text/html') === false) resolve(request.response);
        else reject(new Error(`${url} can't be had`));
      };
      this.open.add(request);
      this.moved();
      request.send();
    });
  }

  close(): void {
    this.isClosed = true;
    clearTimeout(this.watch);
    for (const request of this.open) request.abort();
  }

  private moved(): void {
    clearTimeout(this.watch);
    this.watch = setTimeout(() => this.close(), STALLED);
  }
}

async function store(asset: Asset, file: Blob): Promise<void> {
  if (isSound(asset)) await player.register(asset.id, file, asset.loop);
  else images[asset.id] = await pictureFrom(file);
}
