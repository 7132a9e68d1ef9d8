namespace Korvane.Common.Help;

/// <summary>An entry of the help. It is marked as new from an update until it has been opened.</summary>
public sealed class HelpChildCell : Component
{
    public AccordionMenuBar accordion = null!;
    public Text sentenceText = null!;
    public Node newBadge = null!;
    public Node tertiaryRoot = null!;
    public Text tertiaryTitleText = null!;
    public Text tertiarySentenceText = null!;

    public HelpSecondaryMenuData Row { get; private set; } = null!;

    public void Setup(HelpSecondaryMenuData row)
    {
        Row = row;
        accordion.Setup(row.TitleName);
        sentenceText.Set(row.Sentence);
        newBadge.SetActive(HelpBadgeManager.IsNew(row));
        var box = row.IsContainsTertiaryMenu
            ? MasterDataManager.Current.HelpTertiaryMenu.FirstOrDefaultWithErrorLog(row.TertiaryMenuId)
            : null;
        tertiaryRoot.SetActive(box is not null);
        tertiaryTitleText.Set(box?.TitleName);
        tertiarySentenceText.Set(box?.Sentence);
    }

    /// <summary>It counts as read, but keeps its mark for this visit.</summary>
    public void ImmediateOpen()
    {
        accordion.ImmediateOpen();
        HelpBadgeManager.MarkRead(Row);
    }

    protected override void OnCreated() => accordion.OnClick.AddListener(() =>
    {
        HelpBadgeManager.MarkRead(Row);
        newBadge.SetActive(false);
    });
}
