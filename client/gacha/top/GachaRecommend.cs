/*
 * Fills a performer's recommendation tags from master data ids, with game mode rows going to the
 * mode tags in order and one role row to the role tag.
 */
namespace Korvane.Town.Gacha.Top;

/// <summary>Where the featured performer is good, and in which part.</summary>
public sealed class GachaRecommend : Component
{
    public List<GachaRecommendTag> gameModeTags = [];
    public GachaRecommendTag roleTag = null!;

    public void Setup(int[] ids)
    {
        // An id without a row drops out, so the rows after it move up one tag.
        List<GachaViewRecommendData> rows =
            [.. ids.Select(id => MasterDataManager.Current.GachaViewRecommend.FirstOrDefaultWithErrorLog(id))
                .OfType<GachaViewRecommendData>()];
        var modes = rows.FindAll(row => row.GachaRecommendType == GachaRecommendType.game_mode);
        foreach (var (index, tag) in gameModeTags.Index())
            tag.Setup(modes.ElementAtOrDefault(index));
        // The last role row wins; without one the tag gets null and hides.
        roleTag.Setup(rows.FindLast(row => row.GachaRecommendType == GachaRecommendType.roles));
    }
}

public sealed class GachaRecommendTag : Component
{
    public Text nameText = null!;
    public List<Node> levelObjects = [];

    public void Setup(GachaViewRecommendData? row)
    {
        Node.SetActive(row is not null);
        nameText.Value = row?.Name ?? "";
        // Level 2 with three marks lights marks 0 and 1; a role row lights none.
        foreach (var (index, mark) in levelObjects.Index())
            mark.SetActive(row?.GachaRecommendType == GachaRecommendType.game_mode && index < row.RecommendLevel);
    }
}
