import { resolve } from 'node:path';
import ts from 'typescript';

const isEffect = (node?: ts.Node): boolean =>
  node !== undefined &&
  ts.isCallExpression(node) &&
  (/^use\w*Effect$/.test(node.expression.getText()) ||
    (node.expression.getText() === 'useCallback' && isEffect(node.parent)));

const isEnd = (type: ts.Type): boolean =>
  type.isUnion()
    ? type.types.some(isEnd)
    : type.getCallSignatures().length > 0 || type.getProperty('remove') !== undefined;

/**
 * Returns the function call in a statement or an arrow function, if nothing uses the result of the
 * call.
 */
function discarded(node: ts.Node) {
  let call: ts.Node | undefined;
  if (ts.isExpressionStatement(node)) call = node.expression;
  else if (ts.isArrowFunction(node) && ts.isVoidExpression(node.body)) call = node.body;
  if (call && ts.isVoidExpression(call)) call = call.expression;
  return call && ts.isCallExpression(call) ? call : undefined;
}

function isLost(node: ts.Node, source: ts.SourceFile, checker: ts.TypeChecker) {
  const isUsed = (end: string) => source.text.includes(end);
  const call = discarded(node);
  if (call) {
    const name = call.expression.getText();
    if (name === 'setInterval') return true;
    if (name === 'setTimeout') return isEffect(ts.findAncestor(call, ts.isFunctionLike)?.parent);
    return isEnd(checker.getTypeAtLocation(call));
  }
  if (ts.isBinaryExpression(node) && /^set(Timeout|Interval)\(/.test(node.right.getText())) {
    const timer = node.left.getText();
    return !isUsed(`clearTimeout(${timer})`) && !isUsed(`clearInterval(${timer})`);
  }
  if (ts.isVariableDeclaration(node) && node.initializer && ts.isNewExpression(node.initializer)) {
    const type = checker.getTypeAtLocation(node.initializer);
    const ends = ['abort', 'disconnect', 'stop'].filter(end => type.getProperty(end));
    return ends.length > 0 && !ends.some(end => isUsed(`${node.name.getText()}.${end}(`));
  }
  return false;
}

/**
 * Finds listeners and timers that nothing can stop. A function that starts a listener returns a
 * function or an object to stop it, and the caller has to use this result.
 */
export function findLeaks(program: ts.Program, paths: string[]) {
  const checker = program.getTypeChecker();
  return paths.flatMap(path => {
    const source = program.getSourceFile(resolve(path));
    if (!source) throw new Error(`${path} isn't part of the program`);
    const found: string[] = [];
    const visit = (node: ts.Node) => {
      if (isLost(node, source, checker)) {
        const { line } = source.getLineAndCharacterOfPosition(node.getStart());
        found.push(`${path}:${line + 1}: nothing can stop "${node.getText().split('\n')[0]}"`);
      }
      ts.forEachChild(node, visit);
    };
    visit(source);
    return found;
  });
}
