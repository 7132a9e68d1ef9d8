namespace Korvane.Town.Ranking;

/// <summary>Whoever leads the ranking that is shown: a player's icon as a whole performer, a performer, or a guild's crest.</summary>
public sealed class RankingPodium : Component
{
    public Text nameText = null!;
    public Text scoreText = null!;
    public AvatarLargeMask avatarLarge = null!;
    public GuildThumbnail crest = null!;

    public void Show(RankingLine? first)
    {
        Node.SetActive(first is not null);
        if (first is null)
            return;
        var unitId = first.Unit?.UnitId ?? MasterDataManager.Current.ProfileIcon.FirstOrDefault(first.Player?.ThumbnailId ?? 0)?.SubUnitId;
        (nameText.Value, scoreText.Value) = (first.Name, first.Score);
        avatarLarge.Node.SetActive(unitId is not null);
        crest.Node.SetActive(first.Guild is not null);
        if (unitId is not null)
            avatarLarge.Setup(unitId.Value, faceType: AvatarLargeMask.FaceType.Happy);
        if (first.Guild is not null)
            crest.Setup(first.Guild, isButtonActive: false);
    }
}
