/**
 * Checks the language files: every text that templates and code use must stand in all nine.
 * `--missing <language>` prints what a file lacks, ready to be translated; `--fill` adds it to the German file, whose
 * texts are the keys themselves.
 */
import { glob, readFile, writeFile } from 'node:fs/promises';
import {
  type AST,
  ASTWithSource,
  Binary,
  type BindingPipe,
  CombinedRecursiveAstVisitor,
  Conditional,
  LiteralPrimitive,
  ParenthesizedExpression,
  parseTemplate,
  type TmplAstBoundAttribute,
  type TmplAstElement,
  tmplAstVisitAll,
} from '@angular/compiler';
import ts from 'typescript';

const languages = ['de', 'en', 'nl', 'da', 'fr', 'pl', 'it', 'es', 'hu'];

const pipes = ['translate', 'clientText'];

/** Inputs of the app's own components that take a source text and translate it. */
const textInputs = [
  'page-header.heading',
  'note-alert.text',
  'text-field.label',
  'evse-input.buttonText',
  'evse-input.description',
  'evse-transaction-header.text',
];

/** Functions whose first argument is a source text. */
const textFunctions = ['text', 'displayToast', 'displayToastEvenPageChange', 'showLoading'];

const used = new Map<string, string>();

/** The texts that an expression can amount to. */
function textsOf(ast: AST): string[] {
  if (ast instanceof ASTWithSource) return textsOf(ast.ast);
  if (ast instanceof LiteralPrimitive) return typeof ast.value === 'string' ? [ast.value] : [];
  if (ast instanceof Conditional) return [...textsOf(ast.trueExp), ...textsOf(ast.falseExp)];
  if (ast instanceof ParenthesizedExpression) return textsOf(ast.expression);
  if (ast instanceof Binary && ['||', '??'].includes(ast.operation))
    return [...textsOf(ast.left), ...textsOf(ast.right)];
  return [];
}

class TemplateTexts extends CombinedRecursiveAstVisitor {
  private readonly file: string;

  constructor(file: string) {
    super();
    this.file = file;
  }

  override visitPipe(pipe: BindingPipe, context: unknown): void {
    if (pipes.includes(pipe.name)) this.add(textsOf(pipe.exp));
    super.visitPipe(pipe, context);
  }

  override visitElement(element: TmplAstElement): void {
    for (const { name, value } of element.attributes) {
      if (textInputs.includes(`${element.name}.${name}`)) this.add([value]);
    }
    for (const { name, value } of element.inputs as TmplAstBoundAttribute[]) {
      if (textInputs.includes(`${element.name}.${name}`)) this.add(textsOf(value));
    }
    super.visitElement(element);
  }

  private add(texts: readonly string[]): void {
    for (const text of texts) if (text) used.set(text, this.file);
  }
}

function readTemplate(source: string, file: string): void {
  const { nodes, errors } = parseTemplate(source, file);
  if (errors?.length) throw new Error(`${file}: ${errors[0].msg}`);
  tmplAstVisitAll(new TemplateTexts(file), nodes);
}

function readCode(source: string, file: string): void {
  const visit = (node: ts.Node): void => {
    if (ts.isCallExpression(node) && node.arguments[0] && ts.isStringLiteralLike(node.arguments[0])) {
      const name = ts.isPropertyAccessExpression(node.expression) ? node.expression.name : node.expression;
      if (ts.isIdentifier(name) && textFunctions.includes(name.text)) used.set(node.arguments[0].text, file);
    }
    if (
      ts.isPropertyAssignment(node) &&
      node.name.getText() === 'template' &&
      ts.isStringLiteralLike(node.initializer)
    ) {
      readTemplate(node.initializer.text, file);
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(file, source, ts.ScriptTarget.Latest, true));
}

for await (const file of glob('src/**/*.{ts,html}')) {
  if (file.endsWith('.spec.ts') || file === 'src/index.html') continue;
  const source = await readFile(file, 'utf8');
  if (file.endsWith('.html')) readTemplate(source, file);
  else readCode(source, file);
}

const files = new Map<string, Record<string, string>>();
for (const language of languages) {
  files.set(
    language,
    JSON.parse(await readFile(`src/assets/i18n/${language}.json`, 'utf8').catch(() => '{}')),
  );
}
// Texts that only data names, such as the states of a charging point, stand in the German file first.
for (const key of Object.keys(files.get('de')!)) if (!used.has(key)) used.set(key, 'src/assets/i18n/de.json');

const missing = (language: string) => [...used.keys()].filter((key) => !files.get(language)![key]);

const asJson = (entries: object) => JSON.stringify(entries, null, 2);
const missingEntries = (language: string) => Object.fromEntries(missing(language).map((key) => [key, key]));

const [option, language] = process.argv.slice(2);
if (option === '--missing') {
  console.log(asJson(missingEntries(language)));
} else if (option === '--fill') {
  await writeFile('src/assets/i18n/de.json', `${asJson({ ...files.get('de'), ...missingEntries('de') })}\n`);
} else {
  let count = 0;
  for (const name of languages) {
    for (const key of missing(name)) {
      count++;
      console.error(`src/assets/i18n/${name}.json lacks "${key}" (${used.get(key)})`);
    }
  }
  if (count) process.exit(1);
  console.log(`${used.size} texts, each in ${languages.length} languages.`);
}
