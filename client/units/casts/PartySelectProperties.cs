namespace Korvane;

/// <summary>Whose bonus the cast editor and the picker mark.</summary>
public abstract class PartyBonusProperties : Properties
{
    public GameMode GameMode { get => Get<GameMode>("KeyGameMode"); set => Set("KeyGameMode", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }

    /// <summary>Those who get the bonus are listed first.</summary>
    public bool EnableBonusUnitDescending
    {
        get => Get("KeyEnableBonusUnitDescending", true);
        set => Set("KeyEnableBonusUnitDescending", value);
    }
}

/// <summary>The editor opens on the cast of the game mode, or on that of the stage.</summary>
public sealed class TownMemberPartySelectProperties : PartyBonusProperties
{
    public bool EnableBonusMarker { get => Get<bool>("KeyEnableBonusMarker"); set => Set("KeyEnableBonusMarker", value); }

    /// <summary>For the guild's raid, whose bonus has a percentage.</summary>
    public bool EnableBonusValue { get => Get<bool>("KeyEnableBonusValue"); set => Set("KeyEnableBonusValue", value); }
}
