/*
 * Loads one system's bundle from a build folder and compiles it, together with a way to trace its
 * stacks back to the source.
 */
import {readFileSync} from 'node:fs';
import {SourceMap} from 'node:module';
import {join} from 'node:path';
import {Script} from 'node:vm';
import {type System} from './Phone';

export interface PhoneBuild {
  bundle: Script;
  /** A stack by the places in our source. */
  inSource(stack: string): string;
}

/**
 * Stacks name the bundle by this, and the pattern in `inSource` looks for the same name: change
 * both together.
 */
const FILENAME = 'bundle.js';

export function readPhoneBuild(folder: string, system: System): PhoneBuild {
  const {fileMetadata} = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
  const file = join(folder, fileMetadata[system].bundle);
  return {
    bundle: new Script(readFileSync(file, 'utf8'), {filename: FILENAME}),
    inSource(stack) {
      // The map is read when a stack is asked for, so a run without faults does not load it.
      const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
      return stack.replace(/bundle\.js:(\d+):(\d+)/g, (place, line, column) => {
        // Stacks count from 1, the map from 0: `bundle.js:1:501` is looked up as 0, 500, and the
        // place found gets 1 added again. A place without an entry stays as it was.
        const entry = map.findEntry(Number(line) - 1, Number(column) - 1);
        if (!('originalSource' in entry)) return place;
        return `${entry.originalSource.slice(1)}:${entry.originalLine + 1}:${entry.originalColumn + 1}`;
      });
    },
  };
}
