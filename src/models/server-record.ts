/** The base of models that are told field by field from a record of the server. */
export abstract class ServerRecord<Row> {
  readonly id: string;
  protected readonly row: Row;

  constructor(id: string, row: Row) {
    this.id = id;
    this.row = row;
  }
}
