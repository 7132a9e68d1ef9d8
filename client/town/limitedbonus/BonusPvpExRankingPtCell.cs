/*
 * Shows one row of units that share a bonus, with the percentage as its title where the model asks
 * for one.
 */
namespace Korvane.Town.LimitedBonus;

public sealed class BonusPvpExRankingPtCell : VariableScrollSizeCell
{
    public Node goTitle = null!;
    public Text titleText = null!;
    [Below, Prototype] public AvatarThumbnail templateAvatarThumbnail = null!;

    readonly List<AvatarThumbnail> thumbnails = [];

    public void Setup(BonusPvpExRankingPtModel model)
    {
        goTitle.SetActive(model.HasTitle);
        titleText.Set(model.BonusPercentage);
        // Copies are kept for later rows: after a row of 8, a row of 3 still has 8 thumbnails and
        // hides the last 5.
        while (thumbnails.Count < model.BonusUnits.Length)
            thumbnails.Add(templateAvatarThumbnail.Copy(templateAvatarThumbnail.Node.Parent));
        foreach (var (index, thumbnail) in thumbnails.Index())
        {
            thumbnail.Node.SetActive(index < model.BonusUnits.Length);
            if (index < model.BonusUnits.Length)
                thumbnail.Setup(model.BonusUnits[index]);
        }
    }
}
