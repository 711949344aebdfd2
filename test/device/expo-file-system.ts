import { phone } from './_phone';

const join = (parts: (string | { uri: string })[]) =>
  parts.map((part) => (typeof part === 'string' ? part : part.uri).replace(/\/$/, '')).join('/');

/** Files of the phone's memory. */
export class File {
  readonly uri: string;

  constructor(...parts: (string | File | Directory)[]) {
    this.uri = join(parts);
  }

  private get content(): Buffer {
    const bytes = phone.files.get(this.uri);
    if (!bytes) throw new Error(`There is no file ${this.uri}.`);
    return Buffer.from(bytes);
  }

  get exists() {
    return phone.files.has(this.uri);
  }
  text = async () => this.content.toString('utf8');
  bytes = async () => new Uint8Array(this.content);
  base64 = async () => this.content.toString('base64');
  async write(content: string, { encoding = 'utf8' }: { encoding?: BufferEncoding } = {}) {
    phone.files.set(this.uri, Buffer.from(content, encoding));
  }
  async copy(to: File) {
    phone.files.set(to.uri, this.content);
  }
  delete() {
    phone.files.delete(this.uri);
  }
  static async downloadFileAsync(address: string, to: Directory) {
    const response = await fetch(address);
    if (!response.ok) throw new Error(`The server answered ${response.status}.`);
    const file = new File(to, address.split('/').pop() ?? '');
    phone.files.set(file.uri, Buffer.from(await response.arrayBuffer()));
    return file;
  }
}

export class Directory {
  readonly uri: string;

  constructor(...parts: (string | File | Directory)[]) {
    this.uri = join(parts);
  }

  private get files() {
    return [...phone.files.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
  }
  get exists() {
    return this.files.length > 0;
  }
  create() {}
  /** Its files; those of its folders stand in for the folders. */
  list = () => this.files.map((uri) => new File(uri));
  delete() {
    for (const uri of this.files) phone.files.delete(uri);
  }
  createFile = (name: string) => new File(this, name);
  static pickDirectoryAsync = async () => new Directory('file:///downloads');
}

export const Paths = {
  document: new Directory('file:///documents'),
  cache: new Directory('file:///cache'),
};
