import { act, render } from '@testing-library/react-native';
import { Pdf } from '.';

const mockKept = new Set<string>();
const mockFetch = jest.fn();
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: { CacheDir: '/cache' },
      async stat(path: string) {
        if (!mockKept.has(path)) throw new Error('no such file');
        return { size: 1, lastModified: 0 };
      },
      unlink: async (path: string) => void mockKept.delete(path),
      cp: async (_: string, path: string) => void mockKept.add(path),
    },
    config: ({ path }: { path: string }) => ({
      fetch(_: string, address: string) {
        mockFetch(address);
        const answer = Promise.resolve({
          respInfo: { status: 200, headers: {} },
          path: () => path,
        });
        return Object.assign(answer, { progress: () => answer });
      },
    }),
  },
}));
jest.mock('react-native-pdf/fabric/RNPDFPdfNativeComponent', () => ({
  __esModule: true,
  default: 'PdfView',
  Commands: {},
}));

const url = 'https://www.tovema.example/plan.pdf';

/**
 * Renders the PDF, and simulates that the native module sends the event `answer`. Returns how often
 * `onFailed` was called.
 */
async function open(answer: string) {
  const onFailed = jest.fn();
  const screen = await render(<Pdf url={url} onFailed={onFailed} />);
  await act(async () => new Promise(setImmediate));
  const [view] = screen.container.queryAll(({ type }) => type === 'PdfView');
  await act(async () => view?.props.onChange({ nativeEvent: { message: answer } }));
  await screen.unmount();
  return onFailed.mock.calls.length;
}

test('downloads a PDF file again only if it was broken', async () => {
  // The first downloaded file is an error page instead of the PDF.
  expect(await open('error|not a PDF')).toBe(1);
  expect(await open('loadComplete|1|10|10|[]')).toBe(0);
  expect(mockFetch).toHaveBeenCalledTimes(2);
  expect(await open('loadComplete|1|10|10|[]')).toBe(0);
  expect(mockFetch).toHaveBeenCalledTimes(2);
});
