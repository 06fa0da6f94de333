// Generates the plants and saves them as meshes for Blender, in trees/.
import { mkdirSync, writeFileSync } from 'node:fs';

// Replaces the browser's `document`, because the tree library uses it to load textures. Only the
// shapes are needed here.
const element = () => ({
  addEventListener() {},
  removeEventListener() {},
  setAttribute() {},
  style: {},
});
globalThis.document = { createElementNS: element, createElement: element };
globalThis.self = globalThis;
const { Tree } = await import('@dgreenheck/ez-tree');

const plants = {
  pineL: 'Pine Large',
  pineM: 'Pine Medium',
  pineS: 'Pine Small',
  oakM: 'Oak Medium',
  oakL: 'Oak Large',
  aspenM: 'Aspen Medium',
  ashM: 'Ash Medium',
  bush1: 'Bush 1',
  bush2: 'Bush 2',
};

const folder = new URL('trees/', import.meta.url);
const rounded = array => Array.from(array, number => +number.toFixed(3));
const meshOf = ({ attributes, index }) => ({
  positions: rounded(attributes.position.array),
  uv: rounded(attributes.uv.array),
  triangles: Array.from(index.array),
});

mkdirSync(folder, { recursive: true });
for (const [name, preset] of Object.entries(plants)) {
  for (const variant of [0, 1]) {
    const tree = new Tree();
    tree.loadPreset(preset);
    tree.options.seed = 1000 + variant * 977;
    tree.generate();
    const plant = {
      branches: meshOf(tree.branchesMesh.geometry),
      leaves: meshOf(tree.leavesMesh.geometry),
      leaf: tree.options.leaves.type,
      bark: tree.options.bark.type,
    };
    writeFileSync(new URL(`${name}_${variant}.json`, folder), JSON.stringify(plant));
  }
}
