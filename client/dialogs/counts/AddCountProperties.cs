/*
 * Carries the values that the dialogs for buying more tries or room are opened with, and the
 * answers they give on closing. Most opening values live in the keyed store of Properties, where
 * getter and setter must use the same key. The raid variants extend the common ones, so a dialog
 * can be typed on the base class and ask for the raid variant with As when the kind is an event.
 * The Pop types travel the other way, back to the screen that opened the dialog.
 */
using BankDialogType = Korvane.Common.CommonAddCountUsingBankDialogLayer.DialogType;
using ItemDialogType = Korvane.Common.CommonAddCountUsingItemDialogLayer.DialogType;

namespace Korvane.Common;

public class CommonAddCountUsingBankDialogProperties : Properties
{
    public BankDialogType DialogType { get => Get<BankDialogType>("DialogTypeKey"); set => Set("DialogTypeKey", value); }
    /// <summary>
    /// Falls back to hime when nobody has set it. The ticket dialog relies on this when it hands a
    /// boss purchase over without naming a currency.
    /// </summary>
    public ItemType NeededItemType { get => Get("NeededItemTypeKey", ItemType.hime); set => Set("NeededItemTypeKey", value); }
    public int NeededItemId { get => Get<int>("NeededItemIdKey"); set => Set("NeededItemIdKey", value); }

    /// <summary>The Twilight Cup sells no tries at the moment.</summary>
    public bool IsDisableUseButton { get => Get<bool>("IsDisableUseButtonKey"); set => Set("IsDisableUseButtonKey", value); }

    /// <summary>When the Twilight Cup's screen was opened.</summary>
    public DateTimeOffset OpenedAt { get; set; }
}

public sealed class RaidAddCountUsingBankDialogProperties : CommonAddCountUsingBankDialogProperties
{
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public RaidMode RaidMode { get => Get<RaidMode>("KeyRaidMode"); set => Set("KeyRaidMode", value); }

    /// <summary>
    /// Looked up again at each read from the three values above, so it follows the present state of
    /// GameEventEntity, and is null when nothing there matches.
    /// </summary>
    public GameEventRaidInfo? Raid => EntityRepository.Get<GameEventEntity>().Find(RaidId, RaidType, RaidMode);
}

public class PopAddCountUsingBankDialogProperties : Properties;

/// <summary>
/// Filled by the bank dialog over its lifetime: Error by a failed purchase, IsClickedUseError and
/// IsChallengeCountResetError on pressing buy, the other two flags while closing.
/// </summary>
public sealed class PopAddCountUsingBankPvpExProperties : PopAddCountUsingBankDialogProperties
{
    public ErrorData? Error { get; set; }
    public bool IsClickedUseError { get; set; }
    public bool IsOutOfTermError { get; set; }
    public bool IsNextTermError { get; set; }
    public bool IsChallengeCountResetError { get; set; }
    /// <summary>
    /// IsClickedUseError is not counted, as it tells when a term error was noticed and not which
    /// one it was.
    /// </summary>
    public bool HasError => Error is not null || IsOutOfTermError || IsNextTermError || IsChallengeCountResetError;
}

public class CommonAddCountUsingItemDialogProperties : Properties
{
    public bool IsDisableCoinButton { get => Get<bool>("IsDisableCoinButtonKey"); set => Set("IsDisableCoinButtonKey", value); }
    public ItemDialogType DialogType { get => Get<ItemDialogType>("DialogTypeKey"); set => Set("DialogTypeKey", value); }
}

public sealed class RaidAddCountUsingItemDialogProperties : CommonAddCountUsingItemDialogProperties
{
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public RaidMode RaidMode { get => Get<RaidMode>("KeyRaidMode"); set => Set("KeyRaidMode", value); }

    public GameEventRaidInfo? Raid => EntityRepository.Get<GameEventEntity>().Find(RaidId, RaidType, RaidMode);
}

public sealed class PopAddCountUsingItemDialogProperties : Properties;

public sealed class CommonAddCountPriceListDialogProperties : Properties
{
    /// <summary>
    /// The price list dialog treats null as an empty table.
    /// </summary>
    public IAddCountMasterData[]? AddCountMasterData
    {
        get => Get<IAddCountMasterData[]>("AddCountMasterDataKey");
        set => Set("AddCountMasterDataKey", value);
    }

    /// <summary>
    /// How many have been bought so far, not how many are about to be. The price list marks the row
    /// that holds the next purchase after this number.
    /// </summary>
    public int AddedCount { get => Get<int>("AddedCountKey"); set => Set("AddedCountKey", value); }
    public string? TitleLocalization { get => Get<string>("TitleLocalizationKey"); set => Set("TitleLocalizationKey", value); }

    public string? AddCountRangeTitleLocalization
    {
        get => Get<string>("AddCountRangeTitleLocalizationKey");
        set => Set("AddCountRangeTitleLocalizationKey", value);
    }

    public string? AddedCountTitleLocalization
    {
        get => Get<string>("AddedCountTitleLocalizationKey");
        set => Set("AddedCountTitleLocalizationKey", value);
    }

    public bool IsInteractableChargeButton
    {
        get => Get<bool>("IsInteractableChargeButtonKey");
        set => Set("IsInteractableChargeButtonKey", value);
    }
}
