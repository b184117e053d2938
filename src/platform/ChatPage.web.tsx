// Keeps the page from remembering the last conversation in this browser, whoever it was with.
const forgetful = { credentialless: '' };

export function ChatPage({ address }: { address: string }) {
  return <iframe title="Support chat" src={address} style={{ flex: 1, border: 0 }} {...forgetful} />;
}
