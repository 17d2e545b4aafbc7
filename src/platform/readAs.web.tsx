/** Browsers allow a label only together with a role, and none says "text". */
export const readAs = (label: string, text: string): object => ({
  children: (
    <>
      <span className="unseen">{label}</span>
      <span aria-hidden>{text}</span>
    </>
  ),
});
