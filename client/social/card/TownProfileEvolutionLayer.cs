/*
 * Plays the evolution show with the rank caps before and after. It takes evolution_count as
 * already raised, so it must be opened after the player has been updated. While the timeline runs,
 * the close button only jumps to its end.
 */
namespace Korvane.Town.Profile;

/// <summary>The show for a Bigger Sign, with the rank cap before and after.</summary>
public sealed class TownProfileEvolutionLayer : ViewLayer
{
    public Timeline timeline = null!;
    public AvatarLargeMask avatarLarge = null!;
    public Text beforeMaxRankText = null!;
    public Text afterMaxRankText = null!;
    public CommonPushButton closeButton = null!;

    protected override void OnLayerAppearOnce()
    {
        var count = EntityRepository.Get<PlayerEntity>().Player.evolution_count;
        closeButton.OnClickUp.AddListener(() =>
        {
            if (timeline.Time < timeline.Duration)
                timeline.Time = timeline.Duration;
            else
                CloseView();
        });
        avatarLarge.SetupFavorite(AvatarLargeMask.FaceType.Happy);
        beforeMaxRankText.Set(CapAfter(count - 1));
        afterMaxRankText.Set(CapAfter(count));
        SeType.PlayerRankEvolution.Play();
        timeline.Play();
    }

    /// <summary>
    /// The highest rank among the rows with this count: 30 for ranks 28, 29 and 30. The cast lets
    /// Max() give null instead of throwing when no row matches.
    /// </summary>
    static int CapAfter(int evolutions) =>
        MasterDataManager.Current.PlayerRank.Where(row => row.EvolutionCount == evolutions).Max(row => (int?)row.Rank) ?? 0;
}
