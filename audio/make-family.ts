import { mkdir, writeFile } from 'node:fs/promises';
import { encodeMp3 } from './engine/mp3.ts';
import { type Loop, prepare, type Sounds } from './engine/recipe.ts';

/** A sound that has been made, and where it loops. */
export interface Made {
  id: string;
  loop?: Loop;
}

/** Renders all sounds of one file into a folder. */
export async function makeFamily(family: string, folder: string): Promise<Made[]> {
  const { sounds } = (await import(`./${family}.ts`)) as { sounds: Sounds };
  await mkdir(folder, { recursive: true });
  const made: Made[] = [];
  for (const [id, recipe] of Object.entries(sounds)) {
    const { channels, loop } = await prepare(recipe);
    await writeFile(`${folder}/${id}.mp3`, await encodeMp3(channels, recipe.kilobits));
    made.push({ id, loop });
  }
  return made;
}
