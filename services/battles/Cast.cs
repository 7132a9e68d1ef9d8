namespace Korvane.Services.Battles;

/// <summary>One side of a fight. The first six stand in Front, the others wait in the Wings.</summary>
public sealed record Cast(IReadOnlyList<Fighter> Fighters, int PlayerRank = 0)
{
    public const int FrontSize = 6;
}
