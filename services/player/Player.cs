namespace Korvane.Services;

/// <summary>One account's game in one world. A feature adds what it keeps in a part of this class, beside its handlers.</summary>
public sealed partial class Player
{
    public string AccountId { get; init; } = "";
    public int WorldId { get; init; }
    public string Id { get; init; } = "";

    /// <summary>The number that players tell each other, and the user id of a data transfer.</summary>
    public long ShortId { get; init; }

    public string Name { get; set; } = "";
    public LanguageType Language { get; set; }
    public DateTimeOffset StartedAt { get; set; }
    public DateTimeOffset SignedInAt { get; set; }

    public long Exp { get; set; }
    public int Evolutions { get; set; }

    /// <summary>0 without a guild.</summary>
    public int GuildId { get; set; }

    public Profile Profile { get; init; } = new();
    public HashSet<int> TutorialIds { get; init; } = [];

    /// <summary>Changed through the <see cref="Ledger"/> only.</summary>
    public List<Holding> Holdings { get; init; } = [];

    public int LastId { get; set; }

    /// <summary>Exp beyond a closed cap is kept, and counts once the cap opens.</summary>
    public int Rank
    {
        get
        {
            var needed = 0L;
            return Tables.PlayerRank.TakeWhile(row => row.EvolutionCount <= Evolutions && (needed += row.DiffFromPrevExp) <= Exp)
                .Last().Rank;
        }
    }

    public int PatronLevel
    {
        get
        {
            var left = Quantity(ItemType.vip_point);
            return Tables.VipLevel.TakeWhile(row => (left -= row.PointNeededFromPrevLevel) >= 0).LastOrDefault()?.Level ?? 0;
        }
    }

    /// <summary>An id that none of this player's performers, props and parcels has had.</summary>
    public int NextId() => ++LastId;

    public Holding? HoldingOf(ItemType type, int id) => Holdings.Find(holding => holding.Type == type && holding.Id == id);

    public long Quantity(ItemType type, int id = 0) => HoldingOf(type, id)?.Quantity ?? 0;

    /// <summary>There is only one of it, and the player has that.</summary>
    public bool HasTheOnly(Goods goods) => Ledger.IsOneOfAKind(goods.Type) && Quantity(goods.Type, goods.Id) > 0;

    public IEnumerable<Holding> Held(ItemType type) => Holdings.Where(holding => holding.Type == type && holding.Quantity > 0);

    public bool HasUnlocked(PlayerRankBonusType feature) => RankBonusCount(feature) > 0;

    public int RankBonusCount(PlayerRankBonusType type)
    {
        var rank = Rank;
        return Tables.PlayerRankBonus.Count(row => row.RankBonusType == type && row.Rank <= rank);
    }
}

public sealed class Holding
{
    public ItemType Type { get; init; }
    public int Id { get; init; }
    public long Quantity { get; set; }
    public DateTimeOffset Since { get; init; }
}
