/*
 * Opens the dialog of received things that ItemDialogUtility.CreateReceivedView prepares.
 * InitializeOnce gathers items and then units into Rows, and only afterwards sets the texts and
 * layout that depend on their number. The grid cells read Rows by index, and closing the dialog
 * closes the view.
 */
using Korvane.Common;

namespace Pellox.Common;

/// <summary>Lists what has come in: equal items in one row, each piece of equipment and each unit in its own.</summary>
public sealed class CommonItemReceivedDialogLayer : ViewLayer<CommonItemReceivedDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Text bodyText = null!;
    public Node lostNote = null!;

    /// <summary>With more rows than this the layout is in its state "many".</summary>
    public int fewRows = 3;

    public List<CommonItemListContent> Rows { get; } = [];

    protected override void InitializeOnce()
    {
        CommonItemListContent[] items = [.. Properties.ReceivedItems ?? []];
        foreach (var item in items)
            Add(item);
        // Units go past Add, so two with the same avatar keep a row each.
        foreach (var unit in Properties.ReceiveSubUnits ?? [])
            Rows.Add(new(unit.character.avatar_id, unit.character.talent_type));

        if (Properties.DialogHead is { } head)
            dialog.SetTitle(LocalizationText.Get(head));
        // With items present, the text is given the number of rows, units included, not the sum of
        // the quantities.
        bodyText.SetOrHide(Properties.DialogBody is { } body ? LocalizationText.Format(body, items is [] ? 0 : Rows.Count) : null);
        lostNote.SetActive(Properties.HasNumOfConvertedIncludeZero);
        // With the default of 3, three rows keep the normal layout and a fourth changes it.
        Node.SetState("many", Rows.Count > fewRows);
        gridScroll.Fill<CommonItemListCell>(cell =>
        {
            cell.SetHideTooltipDetailButton(Properties.IsHideTooltipDetailButton);
            cell.Setup(Rows[cell.Index]);
        });
        gridScroll.Setup(Rows.Count);
        this.AllowUnitEntrance();
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }

    void Add(CommonItemListContent item)
    {
        // Type and id must both match, as ids are compared only within a type. 2 and 5 of one item
        // become a single row of 7, at the place where the first stood.
        if (item.ItemType != ItemType.equipment && Rows.Find(row => (row.ItemType, row.Id) == (item.ItemType, item.Id)) is { } same)
            same.AddCount(item.Count);
        else
            Rows.Add(item);
    }
}
