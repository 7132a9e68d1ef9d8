/*
 * Carries the mode, profile and deck of another player's party to its view, and the mode to and
 * from the selection dialog.
 */
namespace Korvane.Town.OtherPlayer.Party;

public sealed class TownOtherPlayerPartyProperties : Properties
{
    public GameMode GameMode { get; set; }
    public PlayerPlayerForProfile Profile { get; set; } = new();
    public PlayerDetailDeckResponse Deck { get; set; } = new();
}

public sealed class TownOtherPlayerPartyContentsSelectProperties : Properties
{
    public GameMode GameMode { get; set; }
}

public sealed class PopTownOtherPlayerPartyContentsSelectProperties : Properties
{
    public GameMode GameMode { get; set; }
}
