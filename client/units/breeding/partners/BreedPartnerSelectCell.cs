namespace Korvane.Town.Breed;

/// <summary>Shows the breakthrough count of a partner who cannot lead a breeding yet.</summary>
public sealed class BreedPartnerSelectCell : CustomizeAvatarThumbnailCellBase
{
    public Node breakthroughRoot = null!;
    public Text breakthroughText = null!;

    public void Setup(BreedPartnerSelectModel model)
    {
        breakthroughRoot.SetActive(model.PlayerSubUnit.character.IsLockedBreed);
        breakthroughText.Set(model.PlayerSubUnit.character.breakthrough);
    }
}
