namespace Korvane.Services;

/// <summary>A guild of the player's town. The six of the townsfolk begin alike for everybody, and then each has its own story.</summary>
public sealed class Guild
{
    public int Id { get; init; }
    public DateTimeOffset FoundedAt { get; init; }
    public required Words Name { get; set; }
    public int IconId { get; set; }
    public int BackgroundId { get; set; }
    public int InteractionPolicyId { get; set; }
    public int RaidPolicyId { get; set; }
    public bool AsksFirst { get; set; }
    public int LeastPresence { get; set; }

    /// <summary>For those outside.</summary>
    public Words Motto { get; set; } = new("", "");

    /// <summary>For its members.</summary>
    public Words Message { get; set; } = new("", "");

    public int Exp { get; set; }
    public Dictionary<int, long> TreeExp { get; init; } = [];

    /// <summary>The townsfolk in it, by their number. The player's own role is in their <see cref="Membership"/>.</summary>
    public Dictionary<int, GuildMemberRoleType> Roles { get; init; } = [];

    /// <summary>When those of them came who were not there from the first.</summary>
    public Dictionary<int, DateTimeOffset> CameAt { get; init; } = [];

    public GuildLevelData LevelRow => Tables.GuildLevel.Last(row => row.TotalNeededExp <= Exp);
    public int Level => LevelRow.Level;

    /// <summary>Those who lead come first.</summary>
    public IEnumerable<Townsperson> People =>
        Townsfolk.People.Where(person => Roles.ContainsKey(person.Number)).OrderBy(person => Roles[person.Number]);

    /// <summary>All that its trees have brought so far.</summary>
    public IEnumerable<FlowerStandUnlockEffectData> Effects =>
        Tables.FlowerStandUnlockEffect.Where(effect => effect.Level <= LevelOf(effect.FlowerStandId));

    public IEnumerable<int> ValuesOf(FlowerStandUnlockEffectType type) =>
        Effects.Where(effect => effect.UnlockEffectType == type).Select(effect => effect.Value);

    /// <summary>0 for a tree that has not been planted.</summary>
    public int LevelOf(int treeId)
    {
        var planting = Tables.FlowerStandUnlockEffect.FirstOrDefault(effect =>
            effect.UnlockEffectType == FlowerStandUnlockEffectType.unlock_flower_stand && effect.Value == treeId);
        if (planting is not null && LevelOf(planting.FlowerStandId) < planting.Level)
            return 0;
        var exp = TreeExp.GetValueOrDefault(treeId);
        return Tables.FlowerStandLevel.Last(row => row.FlowerStandId == treeId && row.RequiredTotalExp <= exp).Level;
    }

    public void Welcome(int number, DateTimeOffset now) => (Roles[number], CameAt[number]) = (GuildMemberRoleType.member, now);

    public void Feed(int treeId, int exp)
    {
        var before = ValuesOf(FlowerStandUnlockEffectType.guild_exp).Sum();
        TreeExp[treeId] = Math.Min(TreeExp.GetValueOrDefault(treeId) + exp, FullExpOf(treeId));
        Exp += ValuesOf(FlowerStandUnlockEffectType.guild_exp).Sum() - before;
    }

    /// <summary>What the townsfolk give goes to the first tree that can still grow.</summary>
    public void FeedTheNeediest(int exp)
    {
        if (Tables.FlowerStand.FirstOrDefault(tree => TreeExp.GetValueOrDefault(tree.Id) < FullExpOf(tree.Id)) is { } tree)
            Feed(tree.Id, exp);
    }

    static int FullExpOf(int treeId) => Tables.FlowerStandLevel.Last(row => row.FlowerStandId == treeId).RequiredTotalExp;
}
