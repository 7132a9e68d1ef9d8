namespace Korvane.Network.Apis;

/// <summary>The members that the histories of all kinds of event spell alike.</summary>
public abstract class PastEventBattle
{
    public string battled_at = "";
    public bool is_battle_win;

    public DateTimeOffset BattledAt => ServerDateTime.ParseOrDefault(battled_at);
    public bool IsWin => is_battle_win;
}
