namespace Pellox.Common;

/// <summary>What a range of places wins.</summary>
/// <param name="To">0 for all places from the first one on.</param>
public sealed record RankingPrize(int From, int To, IReadOnlyList<(ItemType Type, int Id, long Quantity)> Things)
{
    /// <summary>The names of real things.</summary>
    public string[] ByPost { get; init; } = [];

    /// <summary>A line at the right, such as what its last place has scored.</summary>
    public string Note { get; init; } = "";

    public bool Includes(int place) => place > 0 && From <= place && (To == 0 || place <= To);
}

/// <summary>The prizes of any ranking, with a mark on the player's range.</summary>
public sealed class RankingPrizeList : Component
{
    public InfiniteGridScroll scroll = null!;

    IReadOnlyList<RankingPrize> prizes = [];
    int ownPlace;

    /// <param name="ownPlace">0 marks no range.</param>
    public void Show(IReadOnlyList<RankingPrize> prizes, int ownPlace)
    {
        (this.prizes, this.ownPlace) = (prizes, ownPlace);
        Node.SetActive(true);
        scroll.Setup(prizes.Count);
        scroll.ScrollToTop();
    }

    protected override void OnCreated() => scroll.Fill<RankingPrizeRow>(row => row.Setup(prizes[row.Index], ownPlace));
}
