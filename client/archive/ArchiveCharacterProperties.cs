namespace Korvane;

public enum ArchiveCharacterRankBonusTabType { WeaponBonus, UnitBonus }

public sealed class ArchiveCharacterRankBonusProperties : Properties
{
    public ArchiveCharacterRankBonusTabType TabType
    {
        get => Get<ArchiveCharacterRankBonusTabType>("TabType");
        set => Set("TabType", (int)value);
    }

    /// <summary>The kinds of unit on the second tab; without any there is no such tab.</summary>
    public int[]? SubUnitIds { get => Get<int[]>("SubUnitIds"); set => Set("SubUnitIds", value); }

    /// <summary>Used in place of the player's own.</summary>
    public CharacterPlayerCharacterRank[]? OtherPlayerCharacterRanks { get; set; }
}

public sealed class TownArchiveMemberProperties : Properties
{
    public int CharacterId { get => Get<int>("KeyCharacterId"); set => Set("KeyCharacterId", value); }
    public bool IsTransitionArchiveTop { get => Get<bool>("KeyIsTransitionArchiveTop"); set => Set("KeyIsTransitionArchiveTop", value); }
}
