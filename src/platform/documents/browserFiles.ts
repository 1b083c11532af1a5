/** For the browser's twins: a PDF as an address that a frame, a tab or a download can read. */
export function pdfAddress(base64: string): string {
  const content = Uint8Array.from(atob(base64), letter => letter.charCodeAt(0));
  return URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
}

export function download(address: string, name: string): void {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}
