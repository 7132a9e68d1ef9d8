/*
 * Defines the parameter objects that are filled before a screen or dialog opens and read by it
 * afterwards. Most values go through Get and Set under a text key, and a few are plain properties
 * that live only in the object itself. The keys follow no single pattern, so code that reaches a
 * value by key must use the exact text found here. Apart from one factory method and some casts,
 * the classes hold no logic.
 */
using Korvane.Town.MultiPvp;

namespace Korvane;

// What the Town's menus and links tell the places that they open.

public sealed class GameEventTopProperties : Properties
{
    /// <summary>
    /// Getter and setter must name the same key and the same type; a change to one of them alone
    /// would lose the value on its way.
    /// </summary>
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public RaidMode RaidMode { get => Get<RaidMode>("KeyRaidMode"); set => Set("KeyRaidMode", value); }
    /// <summary>
    /// Not kept under a key, unlike its neighbours, so it is not found through Get.
    /// </summary>
    public bool IsActiveRaidBoss { get; set; }

    /// <summary>
    /// Sets all four values together, so a link to a raid boss needs nothing but the id. The mode
    /// is always multi.
    /// </summary>
    public static GameEventTopProperties OfRaidBoss(int raidBossId) =>
        new() { RaidType = RaidType.raid_boss, RaidId = raidBossId, RaidMode = RaidMode.multi, IsActiveRaidBoss = true };
}

public sealed class ShopTopProperties : Properties
{
    public ShopMenuType[] MenuTypes
    {
        // The menu types are stored as plain numbers, so both directions convert. Without a stored
        // value the result is an empty array, not null. Each read builds a new array, so changing
        // an element of it does not change what is stored; assign the whole array instead. The
        // cast does not check that a number belongs to a defined menu type.
        get => [.. Get<int[]>("MenuTypeKey", []).Select(type => (ShopMenuType)type)];
        set => Set("MenuTypeKey", Array.ConvertAll(value, type => (int)type));
    }

    public int FirstSelectMenuId { get => Get<int>("FirstSelectMenuIdKey"); set => Set("FirstSelectMenuIdKey", value); }
}

public sealed class CommonRealMoneyShopProperties : Properties
{
    /// <summary>
    /// One constant serves both directions, so the two cannot drift apart.
    /// </summary>
    const string Key = "FirstSelectMenuItemType";

    public ItemType FirstSelectMenuItemType { get => Get<ItemType>(Key); set => Set(Key, value); }
}

public sealed class TownGachaTopProperties : Properties
{
    public int MenuId { get => Get<int>("KeyMenuId"); set => Set("KeyMenuId", value); }
}

public sealed class TownStageUpPassLayerProperties : Properties
{
    public int PassGroupId { get => Get<int>("KeyPassGroupId"); set => Set("KeyPassGroupId", value); }
}

public sealed class TownMemberCatalogDialogProperties : Properties
{
    public ShopCatalogType ShopCatalogType { get => Get<ShopCatalogType>("KeyShopCatalogType"); set => Set("KeyShopCatalogType", value); }
}

public sealed class TownMissionPassProperties : Properties
{
    public int CampaignId { get => Get<int>("KeyCampaignId"); set => Set("KeyCampaignId", value); }
}

public sealed class TownDailyChargeBonusProperties : Properties
{
    const string Key = "KeyDailyChargeBonusCampaign";

    public DailyChargeBonusCampaign? DailyChargeBonusCampaign { get => Get<DailyChargeBonusCampaign>(Key); set => Set(Key, value); }
}

public sealed class TownDailyChargeBonusExProperties : Properties
{
    /// <summary>
    /// Differs from the key of the campaign without Ex, and so does the value's type; the two
    /// classes are not interchangeable.
    /// </summary>
    const string Key = "KeyDailyChargeBonusExCampaign";

    public DailyChargeBonusExCampaign? DailyChargeBonusExCampaign { get => Get<DailyChargeBonusExCampaign>(Key); set => Set(Key, value); }
}

public sealed class TownMissionPickupProperties : Properties
{
    /// <summary>
    /// A plain property: the id stays with this instance and has no key. It is 0 until it is set.
    /// </summary>
    public int ScheduleId { get; set; }
}

public sealed class TownSevenDaysChallengeProperties : Properties
{
    /// <summary>
    /// Kept without a key as well, and 0 until it is set.
    /// </summary>
    public int ScheduleId { get; set; }
}

public sealed class RealRewardProperties : Properties
{
    public int RankingEventId { get => Get<int>("RankingEventIdKey"); set => Set("RankingEventIdKey", value); }
}

public sealed class GvgMapProperties : Properties
{
    public int BattleGroupId { get => Get<int>("BattleGroupIdKey"); set => Set("BattleGroupIdKey", value); }
}

public sealed class MultiPvpMapProperties : Properties
{
    public DateTimeOffset LastRefreshAt { get => Get<DateTimeOffset>("LastRefreshAt"); set => Set("LastRefreshAt", value); }
}

public sealed class MultiPvpUnitSelectProperties : Properties
{
    /// <summary>
    /// Stored as an int, while the other single enum values here are stored as themselves. The
    /// casts in getter and setter belong together: dropping only one would make the stored type
    /// differ from the type asked for.
    /// </summary>
    public UnitEditMode EditMode { get => (UnitEditMode)Get<int>("EditMode"); set => Set("EditMode", (int)value); }
}

/// <summary>
/// Here a result travels back to the opener, through a callback instead of a stored value. The
/// callback may be null, so it has to be checked before it is called.
/// </summary>
public sealed class PresentPartyMemberSelectDialogProperties : Properties
{
    /// <summary>Gets the chosen member's id, or 0, once the dialog has closed.</summary>
    public Action<int>? CloseAction { get; set; }
}

public sealed class CommonHelpDialogProperties : Properties
{
    public string? TopViewName { get => Get<string>("KeyTopViewName"); set => Set("KeyTopViewName", value); }
}

public sealed class TownMemberSubUnitDetailProperties : Properties
{
    public int SubUnitAvatarId { get => Get<int>("KeySubUnitAvatarId"); set => Set("KeySubUnitAvatarId", value); }
}

public sealed class TownMemberPartySelectProperties : Properties
{
    public GameMode GameMode { get => Get<GameMode>("KeyGameMode"); set => Set("KeyGameMode", value); }
    public bool EnableBonusMarker { get => Get<bool>("KeyEnableBonusMarker"); set => Set("KeyEnableBonusMarker", value); }
}

public sealed class CommonShortageDialogProperties : Properties
{
    public ItemType ItemType { get => Get<ItemType>("ItemType"); set => Set("ItemType", value); }
    /// <summary>
    /// A long, so the getter must ask for long as well; amounts beyond the range of int fit.
    /// </summary>
    public long ShortageCount { get => Get<long>("ShortageCountKey"); set => Set("ShortageCountKey", value); }
}

public sealed class TutorialTipsDialogProperties : Properties
{
    public TutorialTipsType TipsType { get => Get<TutorialTipsType>("TipsTypeKey"); set => Set("TipsTypeKey", value); }

    /// <summary>It can be closed at any page.</summary>
    public bool IsCommon { get => Get<bool>("KeyIsCommon"); set => Set("KeyIsCommon", value); }
}
