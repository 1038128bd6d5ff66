import { fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { ToastProvider } from '@/navigation/toast/ToastProvider';
import { useShare } from './useShare';

const mockCopied: string[] = [];
jest.mock('@/platform/clipboard', () => ({
  clipboard: { setText: async (text: string) => mockCopied.push(text) },
}));

const list = { id: '5', type: 'lists', title: 'Summer', slug: 'summer' } as const;

function Page() {
  const { shareModel } = useShare();
  return <button type="button" onClick={() => shareModel({ type: 'lists', list })} />;
}

test('a browser without a share sheet copies the link and says so', async () => {
  renderKit(
    <ToastProvider>
      <Page />
    </ToastProvider>,
  );
  fireEvent.click(screen.getByRole('button'));
  await screen.findByText('Link copied');
  expect(mockCopied).toEqual([expect.stringMatching(/^https?:.*summer/)]);
});
