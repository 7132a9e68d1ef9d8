/*
 * Opens the dialog of converted items that ItemDialogUtility.CreateConvertView prepares.
 * InitializeOnce first merges the results into Rows, then sets the texts, fills the grid from Rows
 * and opens the dialog; closing that closes the view. Empty or missing text keys leave title and
 * body untouched.
 */
namespace Pellox.Common;

/// <summary>Says what the player could not hold, and what it has become.</summary>
public sealed class CommonItemConvertDialogLayer : ViewLayer<CommonItemConvertDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Text bodyText = null!;

    public List<CommonItemConvertContent> Rows { get; } = [];

    protected override void InitializeOnce()
    {
        foreach (var result in Properties.ConvertResults ?? [])
            Add(result);
        if (Properties.DialogTitleLocalization is [_, ..] title)
            dialog.SetTitle(LocalizationText.Get(title));
        if (Properties.DialogBodyLocalization is [_, ..] body)
            bodyText.SetLocalizationKey(body);
        gridScroll.Fill<CommonItemConvertCell>(cell => cell.Setup(Rows[cell.Index]));
        gridScroll.Setup(Rows.Count);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }

    void Add(CommonItemConvertContent result)
    {
        // Only the Before side is compared. Two results of 3 and 2 of the same item make one row
        // of 5, and the After counts are added up likewise.
        if (Rows.Find(row => (row.Before.ItemType, row.Before.Id) == (result.Before.ItemType, result.Before.Id)) is not { } same)
        {
            Rows.Add(result);
            return;
        }
        same.Before.AddCount(result.Before.Count);
        same.After.AddCount(result.After.Count);
    }
}
