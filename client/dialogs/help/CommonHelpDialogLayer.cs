/*
 * Builds the manual when the layer first appears. It copies one topic cell for each matching row,
 * and the Setup of each topic makes its entries. The entries are then gathered across topics, so
 * that a click on one can scroll it into view and the requested one can be opened.
 */
namespace Korvane.Common.Help;

/// <summary>The manual of one screen: topics that fold open to their entries. The pages stand in content/help.</summary>
public sealed class CommonHelpDialogLayer : ViewLayer<CommonHelpDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ScrollArea scrollArea = null!;
    [Prototype] public HelpParentCell topicCell = null!;
    public Node emptyNote = null!;

    protected override void InitializeOnce() => this.OpenUntilClosed(dialog);

    protected override void OnLayerAppearOnce()
    {
        var topics = MasterDataManager.Current.HelpPrimaryMenu.AllWith(row => row.ViewName, Properties.TopViewName ?? "");
        emptyNote.SetActive(topics is []);
        var cells = Array.ConvertAll(topics, topic =>
        {
            var cell = topicCell.Copy(scrollArea.Content);
            cell.Setup(topic);
            return cell;
        });
        var entries = cells.SelectMany(cell => cell.Children).ToArray();
        foreach (var entry in entries)
            entry.accordion.OnClick.AddListener(() => Reveal(entry.Node));

        // ImmediateOpen raises no OnClick, so Reveal does not run and the focused entry is
        // scrolled to here. A focus that matches no entry opens nothing.
        if (Properties.FocusType == HelpFocusType.None)
            entries.FirstOrDefault()?.ImmediateOpen();
        else if (Array.Find(entries, entry => entry.Row.FocusType == Properties.FocusType) is { } focus)
        {
            focus.ImmediateOpen();
            ScrollTo(TopOf(focus.Node));
        }
    }

    float TopOf(Node node) => scrollArea.Content.Rect.CanvasBounds.Max.Y - node.Rect.CanvasBounds.Max.Y;

    void ScrollTo(float y) => scrollArea.Position = new(0, Math.Clamp(y, 0, scrollArea.Range.Y));

    // An entry that opens at the lower edge would otherwise show nothing of its text.
    void Reveal(Node entry)
    {
        // With a viewport of 1000, an entry at 800 that is 400 high needs 800 + 400 - 900 = 300.
        // One 1200 high would need 1100, but the minimum stops at 800 to keep its top in view.
        var needed = Math.Min(TopOf(entry), TopOf(entry) + entry.Rect.Size.Y - scrollArea.ViewportSize.Y * .9f);
        if (needed > scrollArea.Position.Y)
            ScrollTo(needed);
    }
}
