const fs = require('node:fs');
const path = require('node:path');

const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx'];
const statement = /^(?:import|export)\s+(?!type\b)([^'";]*?)\s*(?:from\s*)?['"]([^'"]+)['"]/gm;
const onlyTypes = /^\{(?:\s*type\s+[^,}]+,?)+\s*\}$/;

/** The files of ours that the file needs to run. Types are gone by then, and `import()` comes later. */
function importsOf(file, root) {
  const found = [];
  for (const [, names, source] of fs.readFileSync(file, 'utf8').matchAll(statement)) {
    if (onlyTypes.test(names.trim()) || !/^(@\/|\.)/.test(source)) continue;
    const base = source.startsWith('@/')
      ? path.join(root, 'src', source.slice(2))
      : path.resolve(path.dirname(file), source);
    const target = endings
      .map((ending) => base + ending)
      .find((name) => fs.existsSync(name) && fs.statSync(name).isFile());
    if (target) found.push({ source, target });
  }
  return found;
}

/** For each file that reaches itself over its imports, a name of the ring that it belongs to (Tarjan's algorithm). */
function ringsFrom(start, root, graph) {
  const stack = [];
  const visit = (file) => {
    const node = { file, low: graph.order, index: graph.order, open: true, imports: [] };
    graph.order += 1;
    graph.nodes.set(file, node);
    stack.push(node);
    node.imports = /\.tsx?$/.test(file) ? importsOf(file, root) : [];
    for (const { target } of node.imports) {
      const next = graph.nodes.get(target);
      if (!next) node.low = Math.min(node.low, visit(target).low);
      else if (next.open) node.low = Math.min(node.low, next.index);
    }
    if (node.low === node.index) {
      const ring = stack.splice(stack.indexOf(node));
      for (const member of ring) Object.assign(member, { open: false, ring: node.index });
    }
    return node;
  };
  if (!graph.nodes.has(start)) visit(start);
}

const graphs = new Map();

/** Refuses imports that lead back to the file they stand in. The whole graph is read once a run. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { ring: '{{ source }} leads back to this file: {{ way }}' },
  },
  create(context) {
    const { cwd: root, filename } = context;
    return {
      Program(program) {
        const graph = graphs.get(root) ?? { nodes: new Map(), order: 0 };
        graphs.set(root, graph);
        ringsFrom(filename, root, graph);
        const node = graph.nodes.get(filename);
        for (const { source, target } of node.imports) {
          const { ring, imports } = graph.nodes.get(target);
          if (ring !== node.ring) continue;
          const way = [target, ...imports.map((next) => next.target)]
            .filter((file) => graph.nodes.get(file).ring === ring)
            .map((file) => path.relative(root, file));
          const loc = program.body.find((part) => part.source?.value === source)?.loc;
          context.report({
            loc: loc ?? program.loc,
            messageId: 'ring',
            data: { source, way: way.join(' > ') },
          });
        }
      },
    };
  },
};
