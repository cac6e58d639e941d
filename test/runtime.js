const { Script } = require('node:vm');

const { default: Runtime } = require('jest-runtime');

/** By file name. The test runner's own modules are not transformed, even where the app uses them too. */
const ownFiles = new Map();
const runnersFiles = new Map();
const scripts = new Map();

/** Reads and compiles once what a worker's test files load in turn. */
module.exports = class extends Runtime {
  constructor(...options) {
    super(...options);
    const { watch, watchAll } = options.at(-1);
    if (watch || watchAll) ownFiles.clear();
  }

  transformFile(name, options) {
    const files = options?.isInternalModule ? runnersFiles : ownFiles;
    if (!files.has(name)) {
      const code = super.transformFile(name, options);
      const transform = this._fileTransforms.get(name);
      files.set(name, { code, transform, sourceMap: this._sourceMapRegistry.get(name) });
    }
    const { code, transform, sourceMap } = files.get(name);
    if (transform) this._fileTransforms.set(name, transform);
    if (sourceMap) this._sourceMapRegistry.set(name, sourceMap);
    return code;
  }

  createScriptFromCode(code, name) {
    const known = scripts.get(name);
    if (known?.code === code) return known.script;
    try {
      // The runner's own would hold on to all that the first test file loaded.
      const script = new Script(this.wrapCodeInModuleWrapper(code), {
        filename: name,
        columnOffset: this._fileTransforms.get(name)?.wrapperLength,
      });
      scripts.set(name, { code, script });
      return script;
    } catch {
      // Explains the fault.
      return super.createScriptFromCode(code, name);
    }
  }
};
