namespace Pellox.Common;

public enum LoadMode
{
    None = 0,

    /// <summary>Everything that the device lacks.</summary>
    All = 1,

    /// <summary>What the game data asks for at one timing.</summary>
    Required = 2,

    /// <summary>The same, and a list of further files.</summary>
    MultiRequired = 3,
}

/// <summary>The download screen has fetched everything.</summary>
public readonly record struct DownloadFinishMessage;

/// <summary>What the download screen is to fetch. It is also its answer.</summary>
public class DownloadProperties : Properties
{
    public LoadMode LoadMode { get => Get<LoadMode>("KeyLoadMode"); set => Set("KeyLoadMode", value); }

    public DlcRequiredTimingType RequiredTimingType
    {
        get => Get<DlcRequiredTimingType>("KeyRequiredTimingType");
        set => Set("KeyRequiredTimingType", value);
    }

    public DownloadInformation[]? DownloadInfomation
    {
        get => Get<DownloadInformation[]>("KeyDownloadInfomation");
        set => Set("KeyDownloadInfomation", value);
    }

    public bool IsCompleted { get => Get<bool>("KeyIsCompleted"); set => Set("KeyIsCompleted", value); }
}

/// <summary>The same, with other words for the question.</summary>
public class CommonDownloadProperties : DownloadProperties
{
    public bool IsHideBackButton { get => Get<bool>(nameof(IsHideBackButton)); set => Set(nameof(IsHideBackButton), value); }

    public string? ConfirmDialogTitleLocalization
    {
        get => Get<string>(nameof(ConfirmDialogTitleLocalization));
        set => Set(nameof(ConfirmDialogTitleLocalization), value);
    }

    public string? ConfirmDialogMessageLocalization
    {
        get => Get<string>(nameof(ConfirmDialogMessageLocalization));
        set => Set(nameof(ConfirmDialogMessageLocalization), value);
    }
}
