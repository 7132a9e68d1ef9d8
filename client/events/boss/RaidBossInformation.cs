/*
 * Setup fills the texts from the response and keeps the boss id and points, which a click on the
 * next reward reads later to open the prize dialog.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>How the player stands against a Deep-Sea Guest: points and the next prize, best damage, and places.</summary>
public sealed class RaidBossInformation : Component
{
    public NextPointReward nextReward = null!;
    public Text rankingText = null!;
    public Text coopPointText = null!;
    public Text multiDamageText = null!;
    public Text singleDamageText = null!;
    public Text singleRankText = null!;

    int raidBossId;
    int raidPoint;

    public void Setup(int raidBossId, GameEventRaidBossTopResponse response)
    {
        (this.raidBossId, raidPoint) = (raidBossId, response.raid_point);
        nextReward.Setup(GameEventUtility.RaidBossPointRewardCellModels(raidBossId, raidPoint), raidPoint);
        (rankingText.Value, singleRankText.Value) = (Place(response.coop_rank), Place(response.single_damage_rank));
        coopPointText.Set(response.coop_point);
        multiDamageText.Set(response.max_damage);
        singleDamageText.Set(response.single_max_damage);
    }

    /// <summary>
    /// The listener is added once and reads the fields at the click, so a later Setup needs no new
    /// one.
    /// </summary>
    protected override void OnCreated() =>
        nextReward.OnClick.AddListener(() => GameEventUtility.ShowRaidBossPointRewardDialog(raidBossId, raidPoint));

    /// <summary>
    /// Rank 0 means no place and gives RankNone; rank 12 gives RankN formatted with 12.
    /// </summary>
    static string Place(int rank) => LocalizationText.Format(rank == 0 ? "RankNone" : "RankN", rank);
}
