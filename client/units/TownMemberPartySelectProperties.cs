/*
 * Tells a party selection its game mode and whether bonus markers are on, both under string keys.
 */
namespace Korvane;

public sealed class TownMemberPartySelectProperties : Properties
{
    public GameMode GameMode { get => Get<GameMode>("KeyGameMode"); set => Set("KeyGameMode", value); }
    public bool EnableBonusMarker { get => Get<bool>("KeyEnableBonusMarker"); set => Set("KeyEnableBonusMarker", value); }
}
