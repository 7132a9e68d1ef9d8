namespace Pellox.Common;

/// <summary>A place in a ranking. The first three hold the states first, second and third.</summary>
public sealed class CommonRankingEmblem : Component
{
    [Below] public Text rankingText = null!;

    public void Setup(int ranking)
    {
        rankingText.Set(ranking);
        Node.SetState("first", ranking == 1);
        Node.SetState("second", ranking == 2);
        Node.SetState("third", ranking == 3);
    }
}
