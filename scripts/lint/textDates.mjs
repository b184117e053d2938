import path from 'node:path';

const home = path.resolve(import.meta.dirname, '../../src/core/dates') + path.sep;

function isText(type) {
  return type.isUnion() ? type.types.some(isText) : type.isStringLiteral() || type.intrinsicName === 'string';
}

/**
 * `new Date('2026-03-01')` is midnight in Greenwich: the day before for half of the breeders. Phones read other texts
 * than browsers do, and "Invalid Date" from the rest.
 */
export const textDatesRule = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    if (context.filename.startsWith(home)) return {};
    const services = context.sourceCode.parserServices;
    const check = (node) => {
      if (!isText(services.getTypeAtLocation(node.arguments[0]))) return;
      context.report({ node, message: 'Read texts of days with the functions of #/core/dates.' });
    };
    return {
      'NewExpression[callee.name="Date"][arguments.length=1]': check,
      'CallExpression[callee.object.name="Date"][callee.property.name="parse"]': check,
    };
  },
};
