/** The sound player: sounds by id, on Web Audio. Without it, as in tests, everything works but is not heard. */

/** One playing of a sound. */
export interface Sound {
  /** From 0 to 1, times the player's own volume. */
  volume: number;
  /** For good. Stopping it again does nothing. */
  stop(): void;
}

/** The part of a recording that repeats without a seam, in seconds. What lies around it is only there to be cut off. */
export interface Loop {
  start: number;
  length: number;
}

interface Recording {
  packed: ArrayBuffer | Blob;
  /** Many times as large, so a long sound is unpacked only while it plays. That takes milliseconds; for music, a moment. */
  unpacked: AudioBuffer | Promise<AudioBuffer> | null;
  loop: Loop | undefined;
  playing: Playing[];
}

/** Sounds of fewer bytes, about a second, answer taps: they are always ready. */
const SHORT = 8000;
/** Sounds of more bytes are music, which can wait until its file is read: that lies outside the page's memory. */
const LONG = 200_000;
/** Holds the highest tones of the recordings in three quarters of the usual memory, and loops are whole samples long at it. */
const SAMPLE_RATE = 36_000;
/** So many of one sound at a time; one more takes the place of the one that has played least. */
const CHANNELS = 8;
const FADE = 0.02;

/** Of a copy, for the browser uses up what it is given. */
const unpack = async (context: BaseAudioContext, packed: ArrayBuffer | Blob): Promise<AudioBuffer> =>
  context.decodeAudioData(packed instanceof Blob ? await packed.arrayBuffer() : packed.slice(0));

/** The samples of a buffer that has played are kept for minutes, whoever lets go of it. Moved out of it, they go at once. */
function empty(buffer: AudioBuffer): void {
  try {
    const transfer = Array.from({ length: buffer.numberOfChannels }, (_, channel) => buffer.getChannelData(channel).buffer);
    structuredClone(transfer, { transfer });
  } catch {
    // Empty already, or this browser doesn't allow it.
  }
}

export class SoundPlayer {
  /** Replaced by tests, to be told of every sound that starts. */
  onPlay: (id: string) => void = () => {};

  private readonly recordings = new Map<string, Recording>();
  private readonly output: GainNode | undefined;
  private level = 1;
  /** Browsers keep silent until the page is touched. */
  private touched = false;

  constructor(
    private readonly context: BaseAudioContext | null = globalThis.AudioContext ? new AudioContext({ sampleRate: SAMPLE_RATE }) : null,
  ) {
    this.output = context?.createGain();
    this.output?.connect(context!.destination);
  }

  /** The volume of everything, of sounds that are playing too. */
  get volume(): number {
    return this.level;
  }

  set volume(level: number) {
    this.level = level;
    if (this.output) this.output.gain.value = level;
  }

  async register(id: string, file: Blob, loop?: Loop): Promise<void> {
    if (!this.context) return;
    const packed = file.size > LONG ? file : await file.arrayBuffer();
    const unpacked = file.size < SHORT ? await unpack(this.context, packed) : null;
    this.recordings.set(id, { packed, unpacked, loop, playing: [] });
  }

  /** Always gives a sound; that of an unknown id is silent. */
  play(id: string, repeat = false): Sound {
    this.onPlay(id);
    const recording = this.recordings.get(id);
    // A voice from before the first touch would speak up much too late; music may still begin then.
    const unheard = !repeat && !this.touched && this.context?.state === 'suspended';
    if (!recording || unheard) return { volume: 1, stop() {} };
    const { playing } = recording;
    if (playing.length === CHANNELS) playing.reduce((a, b) => (b.position < a.position ? b : a)).stop();
    return new Playing(this.context!, this.output!, recording, repeat);
  }

  /** To be called on the player's first touch, and whenever the device may have taken the sound away. */
  wake(): void {
    this.touched = true;
    // Refused while the browser doesn't count it as a touch yet; the next one will do.
    if (this.context && this.context.state !== 'running') (this.context as AudioContext).resume().catch(() => {});
  }
}

class Playing implements Sound {
  private readonly gain: GainNode;
  private source: AudioBufferSourceNode | null = null;
  private startedAt = Infinity;
  private length = 1;

  constructor(
    private readonly context: BaseAudioContext,
    output: AudioNode,
    private readonly recording: Recording,
    repeat: boolean,
  ) {
    this.gain = context.createGain();
    this.gain.connect(output);
    recording.playing.push(this);
    const buffer = (recording.unpacked ??= unpack(context, recording.packed));
    if (buffer instanceof Promise) buffer.then((unpacked) => this.start(unpacked, repeat), () => this.stop());
    else this.start(buffer, repeat);
  }

  private start(buffer: AudioBuffer, repeat: boolean): void {
    const { loop = { start: 0, length: buffer.duration }, playing, unpacked } = this.recording;
    if (!playing.includes(this)) return;
    const source = (this.source = this.context.createBufferSource());
    source.buffer = buffer;
    source.connect(this.gain);
    source.onended = () => {
      this.stop();
      this.gain.disconnect();
      source.buffer = null;
      if (this.recording.unpacked !== unpacked) empty(buffer);
    };
    source.loop = repeat;
    source.loopStart = loop.start;
    source.loopEnd = loop.start + loop.length;
    if (repeat) source.start(0, loop.start);
    else source.start(0, loop.start, loop.length);
    this.startedAt = this.context.currentTime;
    this.length = loop.length;
  }

  get volume(): number {
    return this.gain.gain.value;
  }

  set volume(level: number) {
    this.gain.gain.value = level;
  }

  /** Seconds into the sound; a repeating one starts over each time. */
  get position(): number {
    return Math.max(0, this.context.currentTime - this.startedAt) % this.length;
  }

  stop(): void {
    const { playing } = this.recording;
    const at = playing.indexOf(this);
    if (at < 0) return;
    playing.splice(at, 1);
    // Cut off at once it would click.
    const now = this.context.currentTime;
    this.gain.gain.setTargetAtTime(0, now, FADE / 4);
    this.source?.stop(now + FADE);
    // Whoever still holds this sound must not hold its samples with it.
    this.source = null;
    if (!playing.length && this.recording.unpacked instanceof Promise) this.recording.unpacked = null;
  }
}

export const player = new SoundPlayer();
