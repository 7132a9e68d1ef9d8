/*
 * Holds the inputs of the shortage, payment and campaign usage dialogs, and the payment dialog's
 * answer, as typed access to keyed entries. The setters check nothing, so rules between
 * properties, such as texts that must be set together, are for the caller to keep.
 */
namespace Korvane.Common;

/// <summary>
/// Code in Korvane.Common that uses the bare name gets this class, not its namesake in Korvane,
/// because C# searches the inner namespace first.
/// </summary>
public sealed class CommonShortageDialogProperties : Properties
{
    public ItemType ItemType { get => Get<ItemType>("ItemType"); set => Set("ItemType", value); }
    public long ShortageCount { get => Get<long>("ShortageCountKey"); set => Set("ShortageCountKey", value); }
}

public sealed class CommonCoinConfirmDialogProperties : Properties
{
    /// <summary>
    /// A key, unlike the message below. Null or empty selects the dialog's own title.
    /// </summary>
    public string? TitleLocalization { get => Get<string>("KeyTitleLocalization"); set => Set("KeyTitleLocalization", value); }

    /// <summary>Words, not a key.</summary>
    public string? ConfirmMessage { get => Get<string>("KeyConfirmMessage"); set => Set("KeyConfirmMessage", value); }

    /// <summary>If set, the sheet counts down to it.</summary>
    public DateTimeOffset EndAt { get => Get<DateTimeOffset>("KeyEndAt"); set => Set("KeyEndAt", value); }

    public long Quantity { get => Get<long>("KeyQuantity"); set => Set("KeyQuantity", value); }

    /// <summary>
    /// Each key becomes one line of the notes. Null counts as no notes.
    /// </summary>
    public IReadOnlyList<string>? AddCommentLocalizations
    {
        get => Get<IReadOnlyList<string>>("KeyAddCommentLocalizations");
        set => Set("KeyAddCommentLocalizations", value);
    }

    /// <summary>It only tells, and cannot be answered with a yes.</summary>
    public bool IsCompleted { get => Get<bool>("KeyIsCompleted"); set => Set("KeyIsCompleted", value); }

    public string? PeriodTitleLocalization
    {
        get => Get<string>("KeyPeriodTitleLocalization");
        set => Set("KeyPeriodTitleLocalization", value);
    }

    /// <summary>Is given the time that is left, as a date and time counted from the first day.</summary>
    public string? PeriodValueLocalization
    {
        get => Get<string>("KeyPeriodValueLocalization");
        set => Set("KeyPeriodValueLocalization", value);
    }

    /// <summary>
    /// When true, both period texts above must be set, as the dialog passes them on without a null
    /// check. When false, they are ignored.
    /// </summary>
    public bool IsSetPeriodValueLocalization
    {
        get => Get<bool>("KeyIsSetPeriodValueLocalization");
        set => Set("KeyIsSetPeriodValueLocalization", value);
    }

    public string? CenterButtonLocalization
    {
        get => Get<string>("CenterButtonLocalization");
        set => Set("CenterButtonLocalization", value);
    }

    /// <summary>
    /// Runs on a press of the centre button and does not itself close the dialog. It can only be
    /// reached if CenterButtonLocalization is not empty.
    /// </summary>
    public Action? CenterButtonAction { get => Get<Action>("CenterButtonAction"); set => Set("CenterButtonAction", value); }
    /// <summary>
    /// Falls back to hime, so a caller that leaves it out asks for a payment in that currency.
    /// </summary>
    public ItemType UseItemType { get => Get("UseItemType", ItemType.hime); set => Set("UseItemType", value); }
    public int UseItemId { get => Get<int>("UseItemId"); set => Set("UseItemId", value); }
}

public sealed class PopCommonCoinConfirmDialogProperties : Properties
{
    /// <summary>
    /// True only if the player agreed and held enough at that moment; going back gives false.
    /// </summary>
    public bool IsOk { get => Get<bool>("KeyIsOk"); set => Set("KeyIsOk", value); }
}

public sealed class UsagePointConfirmProperties : Properties
{
    public int HimeUsageCount { get => Get<int>("HimeUsageCount"); set => Set("HimeUsageCount", value); }
    public int HimeUsagePoint { get => Get<int>("HimeUsagePoint"); set => Set("HimeUsagePoint", value); }
    public int OshiUsageCount { get => Get<int>("OshiUsageCount"); set => Set("OshiUsageCount", value); }
    public int OshiUsagePoint { get => Get<int>("OshiUsagePoint"); set => Set("OshiUsagePoint", value); }
}
