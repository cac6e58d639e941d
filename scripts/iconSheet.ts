/**
 * Draws every icon and illustration on one picture, to look at them side by side.
 *
 *     npm run icons:sheet -- [out.png] [expression that the file names match]
 */
import { readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';

import { openDrawing } from './drawing/openDrawing';

const ICONS = resolve(__dirname, '../app/core/icons');
const NOT_DRAWINGS = [
  'Glyph',
  'ProportionalBox',
  'LumoraMark',
  'CardMark',
  'OpenSurfaceIcon',
  'RoundedArrow',
  'OrderMenuDrawing',
  'SizedDrawing',
  'EducationDrawing',
  'Shapes',
  'CakeDrawing',
  'CashNotes',
];

const entry = (files: string[]) => `
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
${files.map((file, i) => `import * as m${i} from ${JSON.stringify(join(ICONS, file))};`).join('\n')}

const modules = [${files.map((_, i) => `m${i}`).join(', ')}];
const drawings = modules.flatMap(module =>
  Object.entries(module).filter(([name, value]) => /^[A-Z]/.test(name) && typeof value === 'function'),
);
const seen = new Set();
const cell = { minWidth: 172, overflow: 'hidden', padding: 8, boxSizing: 'border-box', border: '1px solid #eee' };
const row = { flexShrink: 0, display: 'flex', alignItems: 'center', gap: 10, minHeight: 48 };

function Sheet() {
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', width: 1376, font: '10px sans-serif' }}>
      {drawings.map(([name, Drawing]) => {
        if (seen.has(name)) return null;
        seen.add(name);
        return (
          <div key={name} style={cell}>
            <div style={row}>
              {[{}, { size: 16 }, { size: 40, style: { width: 40 } }].map((props, i) => (
                <div key={i} style={{ flex: 'none' }}>
                  <Drawing {...props} />
                </div>
              ))}
            </div>
            {name}
          </div>
        );
      })}
    </div>
  );
}
flushSync(() => createRoot(document.getElementById('root')).render(<Sheet />));
`;

async function main() {
  const [out = join(tmpdir(), 'icons.png'), wanted = ''] = process.argv.slice(2);
  const files = readdirSync(ICONS, { recursive: true, encoding: 'utf8' })
    .filter(
      file => file.endsWith('.tsx') && !file.includes('.test.') && new RegExp(wanted).test(file),
    )
    .filter(file => !NOT_DRAWINGS.includes(basename(file, '.tsx')))
    .toSorted();
  const { page, close } = await openDrawing(entry(files), { width: 1376, scale: 2 });
  await page.screenshot({ path: out, fullPage: true });
  await close();
  console.log(`${files.length} files drawn to ${out}`);
}

void main();
