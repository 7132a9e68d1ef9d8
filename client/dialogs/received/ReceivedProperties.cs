namespace Pellox.Common;

public sealed class CommonItemReceivedDialogProperties : Properties
{
    /// <summary>The key of the title.</summary>
    public string? DialogHead { get => Get<string>("KeyDialogHead"); set => Set("KeyDialogHead", value); }

    /// <summary>The key of a text that is given the number of received entries.</summary>
    public string? DialogBody { get => Get<string>("KeyDialogBody"); set => Set("KeyDialogBody", value); }

    public bool IsHideTooltipDetailButton
    {
        get => Get<int>("KeyIsHideTooltipDetailButton") == 1;
        set => Set("KeyIsHideTooltipDetailButton", value ? 1 : 0);
    }

    /// <summary>Something that did not fit was not made up for.</summary>
    public bool HasNumOfConvertedIncludeZero
    {
        get => Get<int>("KeyHasNumOfConvertedIncludeZero") == 1;
        set => Set("KeyHasNumOfConvertedIncludeZero", value ? 1 : 0);
    }

    public IEnumerable<CommonItemListContent>? ReceivedItems { get; set; }
    public IEnumerable<UnitPlayerSubUnit>? ReceiveSubUnits { get; set; }
}

/// <summary>Without keys the dialog has its own words.</summary>
public sealed class CommonItemConvertDialogProperties : Properties
{
    public string? DialogTitleLocalization
    {
        get => Get<string>("KeyDialogTitleLocalization");
        set => Set("KeyDialogTitleLocalization", value);
    }

    public string? DialogBodyLocalization
    {
        get => Get<string>("KeyDialogBodyLocalization");
        set => Set("KeyDialogBodyLocalization", value);
    }

    public IEnumerable<CommonItemConvertContent>? ConvertResults { get; set; }
}
