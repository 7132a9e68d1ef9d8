namespace Pellox.Common;

/// <summary>Any ranking. The player's own line stands below the list and does not scroll away.</summary>
public sealed class RankingList : Component
{
    public InfiniteGridScroll scroll = null!;
    public RankingRow ownRow = null!;
    public Node empty = null!;
    public Text emptyText = null!;

    /// <summary>Whose cast a face opens.</summary>
    public GameMode gameMode = GameMode.stage;

    IReadOnlyList<RankingLine> lines = [];

    /// <param name="emptyKey">What it says in place of an empty list.</param>
    public void Show(IReadOnlyList<RankingLine> lines, RankingLine? mine, string emptyKey = "ranking.none")
    {
        this.lines = lines;
        Node.SetActive(true);
        empty.SetActive(lines.Count == 0);
        emptyText.SetLocalizationKey(emptyKey);
        scroll.Setup(lines.Count);
        ownRow.Node.SetActive(mine is not null);
        if (mine is not null)
            ownRow.Setup(mine with { IsMine = true }, gameMode);
    }

    /// <summary>To that place, or to the nearest above it that the list has.</summary>
    public void ScrollToPlace(int place) => scroll.ScrollViewIndexToCenter(Math.Max(0, lines.Count(line => line.Place <= place) - 1));

    protected override void OnCreated() => scroll.Fill<RankingRow>(row => row.Setup(lines[row.Index], gameMode));
}
