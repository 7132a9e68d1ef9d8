namespace Korvane.Town.MultiPvp;

/// <summary>A troupe of the group with its points. It holds the state "own" for the player's.</summary>
public sealed class MultiPvpMapPlayer : Component
{
    public MultiPvpPlayerEmblem emblem = null!;
    public Text playerName = null!;
    public Text pointText = null!;
    public CommonPushButton button = null!;

    public MultiPvpMultiPvpBattleGroupPlayer Player { get; private set; } = null!;

    public void Setup(MultiPvpMultiPvpBattleGroupPlayer player)
    {
        emblem.Setup(Player = player);
        playerName.Value = player.name;
        pointText.Format(player.week_ranking_point);
        Node.SetState("own", player.IsMySelf);
    }
}
