namespace MasterData;

public sealed partial class GuildLevelData
{
    /// <summary>The guild experience at which the level is reached.</summary>
    public int TotalNeededExp => Tables.GuildLevel.Where(row => row.Level <= Level).Sum(row => row.ExpNeededFromPrevLevel);
}
