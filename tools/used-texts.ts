/*
 * Parses the app's TypeScript files and Angular templates to find the strings that get translated.
 * The walk over the files gathers literals, texts passed to known functions, the editions'
 * rewordings and a list of uses in templates. Only when that list is complete are the uses
 * resolved, because an input of one component can get its text from the template of another. The
 * rewordings come last, since they are checked against what was found before.
 */
import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import {
  type AST,
  ASTWithSource,
  Binary,
  type BindingPipe,
  Call,
  CombinedRecursiveAstVisitor,
  Conditional,
  LiteralPrimitive,
  ParenthesizedExpression,
  parseTemplate,
  PropertyRead,
  type TmplAstElement,
  tmplAstVisitAll,
} from '@angular/compiler';
import ts from 'typescript';
import { findFiles } from './files.ts';

const pipes = ['translate', 'clientText'];

/** Functions whose first argument is a source text, or a record with some. */
const textFunctions = ['text', 'displayToast', 'displayToastEvenPageChange', 'displayOutcome', 'showLoading'];
const recordFunctions = ['ask', 'tell', 'choose', 'action', 'Loader', 'PagedList'];
const textFields = ['title', 'subtitle', 'message', 'confirm', 'cancel', 'waiting', 'success', 'failure'];

/** A value in a template that is translated: by a pipe, or by the input that it is bound to, if that one is. */
interface Use {
  readonly file: string;
  readonly selector: string;
  readonly value: AST | string;
  /** "selector.input" */
  readonly boundTo?: string;
}

/** What an expression can amount to. */
function branchesOf(ast: AST | string): (AST | string)[] {
  // Unwraps the parser's outer node. As an example of the whole, `a ? 'Start' : b || 'Stop'` gives
  // 'Start', the node of b and 'Stop'; the condition a is left out, as it is not a result.
  if (ast instanceof ASTWithSource) return branchesOf(ast.ast as AST);
  if (ast instanceof LiteralPrimitive) return typeof ast.value === 'string' ? [ast.value] : [];
  if (ast instanceof Conditional) return [ast.trueExp, ast.falseExp].flatMap(branchesOf);
  if (ast instanceof ParenthesizedExpression) return branchesOf(ast.expression);
  if (ast instanceof Binary && ['||', '??'].includes(ast.operation))
    return [ast.left, ast.right].flatMap(branchesOf);
  // Anything else stays whole, a plain string included. The caller follows calls such as `title()`
  // and ignores other nodes.
  return [ast];
}

/** What an edition says in place of a text. */
interface Wording {
  readonly file: string;
  readonly replaced: string;
  readonly wording: string;
}

interface FoundTexts {
  /** The source texts that are certainly translated, each with a file that has it. */
  readonly used: Map<string, string>;
  /** Every string of the source. */
  readonly literals: Set<string>;
  readonly wordings: readonly Wording[];
}

/** The texts that `index.html` translates by itself. */
export const findStartTexts = (page: string) =>
  [...page.matchAll(/\btranslate\(\s*'(.+?)'/g)].map(([, text]) => text);

export async function findTexts(): Promise<FoundTexts> {
  const used = new Map<string, string>();
  const literals = new Set<string>();
  const wordings: Wording[] = [];
  const uses: Use[] = [];

  function readTemplate(source: string, file: string, selector: string): void {
    const { nodes, errors } = parseTemplate(source, file);
    // Stops the whole run, as a template read in part would make texts look unused.
    if (errors?.length) throw new Error(`${file}: ${errors[0].msg}`);
    class Visitor extends CombinedRecursiveAstVisitor {
      override visitPipe(pipe: BindingPipe, context: unknown): void {
        if (pipes.includes(pipe.name)) uses.push({ file, selector, value: pipe.exp });
        // Goes on into the pipe's expression and arguments; without it, pipes nested there would
        // be missed.
        super.visitPipe(pipe, context);
      }
      override visitLiteralPrimitive({ value }: LiteralPrimitive): void {
        literals.add(String(value));
      }
      override visitElement(element: TmplAstElement): void {
        for (const { name, value } of [...element.attributes, ...element.inputs]) {
          if (typeof value === 'string') literals.add(value);
          // Recorded for every attribute and input, translated or not, because that is known only
          // after all templates are read. `<app-x title="A">` is bound to "app-x.title".
          uses.push({ file, selector, value, boundTo: `${element.name}.${name}` });
        }
        super.visitElement(element);
      }
    }
    tmplAstVisitAll(new Visitor(), nodes);
  }

  for (const file of findFiles('src/**/*.ts')) {
    if (/\.(spec|testing)\.ts$/.test(file)) continue;
    const components: Record<string, string>[] = [];
    const visit = (node: ts.Node): void => {
      // That an edition rewords a text is no use of it.
      if (/environments.*texts\.ts$/.test(file) && ts.isPropertyAssignment(node)) {
        // A nested record is searched for its own entries; its key is not taken as a text.
        if (!ts.isStringLiteralLike(node.initializer)) return visit(node.initializer);
        // Returns before the literals are filled. Otherwise each replaced text would count as
        // found through its own entry here, and the check at the end would let all wordings pass.
        wordings.push({ file, replaced: nameOf(node.name), wording: node.initializer.text });
        return;
      }
      if (ts.isStringLiteralLike(node)) literals.add(node.text);
      if (ts.isCallExpression(node) || ts.isNewExpression(node)) {
        // The last name counts, whatever the object: `this.x.ask(…)` is "ask", and `new Loader(…)`
        // is "Loader".
        const name = (
          ts.isPropertyAccessExpression(node.expression) ? node.expression.name : node.expression
        ).getText();
        const [first] = node.arguments ?? [];
        // Merges the string fields of all object literals among the arguments; for the same field
        // the later argument wins.
        const fields = Object.fromEntries([...(node.arguments ?? [])].flatMap(stringFieldsOf));
        if (textFunctions.includes(name) && first && ts.isStringLiteralLike(first))
          used.set(first.text, file);
        if (recordFunctions.includes(name))
          for (const field of textFields) if (fields[field]) used.set(fields[field], file);
        // A decorator's `Component({…})` is a call too, so the walk meets it like any other.
        if (name === 'Component') components.push(fields);
      }
      ts.forEachChild(node, visit);
    };
    // The last argument sets the parent links, which getText() needs to find its source file.
    visit(ts.createSourceFile(file, await readFile(file, 'utf8'), ts.ScriptTarget.Latest, true));
    for (const { selector, template, templateUrl } of components) {
      readTemplate(template ?? (await readFile(join(dirname(file), templateUrl), 'utf8')), file, selector);
    }
  }

  const page = 'src/index.html';
  for (const text of findStartTexts(await readFile(page, 'utf8'))) used.set(text, page);

  // An input takes a source text when its component translates it, or hands it to one that does.
  const textInputs = new Set<string>();
  // Repeats until a pass adds no input. If app-a pipes `title()` through translate, "app-a.title"
  // is added; then `[title]="heading()"` on app-a in the template of app-b adds "app-b.heading",
  // and so on up. Starting at -1 makes the first pass run even with an empty set.
  for (let known = -1; known < textInputs.size;) {
    known = textInputs.size;
    for (const { file, selector, value, boundTo } of uses) {
      // Skipped for now, not dropped: a later pass takes it once its input is known. Uses by a
      // pipe have no boundTo and count from the start.
      if (boundTo && !textInputs.has(boundTo)) continue;
      for (const branch of branchesOf(value)) {
        if (typeof branch === 'string') used.set(branch, file);
        else if (branch instanceof Call && branch.receiver instanceof PropertyRead)
          textInputs.add(`${selector}.${branch.receiver.name}`);
      }
    }
  }
  used.delete('');
  // Literals count as well, since a text can reach its translation by a way that is not traced
  // here. Wordings that match neither stay out of used but are still returned.
  for (const { file, replaced, wording } of wordings)
    if (used.has(replaced) || literals.has(replaced)) used.set(wording, file);
  return { used, literals, wordings };
}

const nameOf = (name: ts.PropertyName) =>
  ts.isIdentifier(name) || ts.isStringLiteralLike(name) ? name.text : name.getText();

const stringFieldsOf = (node: ts.Node): [string, string][] =>
  ts.isObjectLiteralExpression(node)
    ? node.properties.flatMap((field) =>
        ts.isPropertyAssignment(field) && ts.isStringLiteralLike(field.initializer)
          ? [[field.name.getText(), field.initializer.text]]
          : [],
      )
    : [];
