namespace Korvane;

public sealed class TownMemberSubUnitDetailProperties : Properties
{
    public int SubUnitAvatarId { get => Get<int>("KeySubUnitAvatarId"); set => Set("KeySubUnitAvatarId", value); }

    /// <summary>Those that the player can page through.</summary>
    public int[]? SubUnitAvatarIds { get => Get<int[]>("KeySubUnitAvatarIds"); set => Set("KeySubUnitAvatarIds", value); }

    public bool IsDisableCreateUnit { get => Get<bool>("IsDisableCreateUnit"); set => Set("IsDisableCreateUnit", value); }

    /// <summary>Hides the way to the unit's keepsake.</summary>
    public bool IsEncoreEventPlayer { get; set; }
}

public sealed class TownMemberSubUnitDetailExitProperties : Properties
{
    public bool IsCreated { get => Get<bool>("KeyIsCreated"); set => Set("KeyIsCreated", value); }
}

public sealed class PopLinkSkillDetailProperties : Properties
{
    public int SelectedSubUnitId { get; set; }

    /// <summary>All that the sheet listed.</summary>
    public int[] SubUnitIds { get; set; } = [];
}
