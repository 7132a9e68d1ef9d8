/*
 * Carries data between the hub and the milestone dialogs and effects. The types based on
 * GrowthProperties go in and name the performer, while the Pop types bring back an answer that the
 * hub acts on only if its flag is true.
 */
namespace Korvane.Town.Member;

public sealed class TownMemberUpgradeDialogProperties : GrowthProperties;

public sealed class PopTownMemberUpgradeDialogProperties : Properties
{
    public bool IsUpgrade { get => Get<bool>("IsUpgradeKey"); set => Set("IsUpgradeKey", value); }
    /// <summary>
    /// The hub puts this into the upgrade request as it stands, without working out the cost again.
    /// </summary>
    public ItemEntity[] ConsumeItemEntities { get; set; } = [];
}

public sealed class TownMemberUpgradeEffectProperties : GrowthProperties
{
    public int BeforeSubUnitAvatarId { get => Get<int>("KeyBeforeSubUnitAvatarId"); set => Set("KeyBeforeSubUnitAvatarId", value); }
}

public sealed class TownMemberAwakenedDialogProperties : GrowthProperties
{
    public bool IsLiteAwaken { get => Get<bool>("KeyIsLiteAwaken"); set => Set("KeyIsLiteAwaken", value); }
}

public sealed class PopTownMemberAwakenedDialogProperties : Properties
{
    public bool IsAwakened { get => Get<bool>("IsAwakenedKey"); set => Set("IsAwakenedKey", value); }
}

public sealed class TownMemberAwakenedEffectProperties : GrowthProperties;

public sealed class TownMemberEarnLevelUpDialogProperties : GrowthProperties;

public sealed class PopTownMemberEarnLevelUpDialogProperties : Properties
{
    public bool IsDecided { get => Get<bool>("KeyIsDecided"); set => Set("KeyIsDecided", value); }
    /// <summary>
    /// Read only when IsDecided is true; the hub then works out the quantity of this item from the
    /// next earn level.
    /// </summary>
    public ItemType ItemType { get => Get<ItemType>("KeyItemType"); set => Set("KeyItemType", value); }
}

public sealed class TownMemberEarnLevelUpEffectProperties : GrowthProperties;
