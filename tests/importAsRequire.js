/** Babel: `import('…')` loads as `require` does, because Node's own cannot load code made for phones. */
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => WHOLE(require(PATH)))');
  return {
    visitor: {
      CallExpression(path, { file }) {
        if (!path.get('callee').isImport()) return;
        const [PATH] = path.node.arguments;
        path.replaceWith(load({ PATH, WHOLE: file.addHelper('interopRequireWildcard') }));
      },
    },
  };
};
