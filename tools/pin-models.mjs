import { createHash } from 'node:crypto';
import { createReadStream, existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/*
 * Writes the sizes and digests of model files into the manifest, so that downloads of them can be checked.
 * The folder is laid out as the application keeps the files: FOLDER/zef/1/tokenizer.json and so on.
 */

const folder = process.argv[2];
if (!folder) {
  console.error('Usage: node tools/pin-models.mjs FOLDER');
  process.exit(1);
}

const manifestPath = join(import.meta.dirname, '../src/detection/models/model-manifest.json');
const manifest = JSON.parse(readFileSync(manifestPath, 'utf8'));
for (const model of Object.values(manifest).filter(({ files }) => files)) {
  for (const [file, pin] of Object.entries(model.files)) {
    const path = join(folder, model.folder, model.revision, file);
    if (!existsSync(path)) {
      console.log(`not there, left as it is: ${path}`);
      continue;
    }
    const hash = createHash('sha256');
    for await (const chunk of createReadStream(path)) hash.update(chunk);
    pin.size = statSync(path).size;
    pin.sha256 = hash.digest('hex');
    console.log(`${pin.sha256}  ${path}`);
  }
}
writeFileSync(manifestPath, `${JSON.stringify(manifest, null, 2)}\n`);
