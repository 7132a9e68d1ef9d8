/*
 * Shows a running score with its next mark, box count and high-score sign. Initialize comes first,
 * then UpdateScore with each new total, and FinishBattleAnimation last; all of them end in Show,
 * which draws one value and plays the box effect when the count has risen.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>Climbs to the damage so far, and counts a box for every mark that it passes.</summary>
public sealed class GuildRaidBattlePVCounter : Component
{
    public Text scoreNowText = null!;
    public Text scoreMaxText = null!;
    public Text getTreasureBoxCountText = null!;
    public Gauge precedingLineSlider = null!;
    public Timeline treasureBoxTimeline = null!;
    public Node highScoreObj = null!;
    public float duration = 1.2f;

    long nowDamageScore, toDamageScore, highScore;
    int treasureBoxCount;

    /// <summary>A score that only equals a mark has not passed it.</summary>
    public static int BoxesAt(long score) => MasterDataManager.Current.GuildHuntDamage.Count(row => score > row.TotalDamage);

    public void Initialize(long highScore)
    {
        (this.highScore, toDamageScore, treasureBoxCount) = (highScore, 0, 0);
        Show(0);
    }

    public void UpdateScore(long damageScore)
    {
        Tweens.Kill(this);
        // Starts from the score on display, so a climb cut short by the next pull goes on from
        // there without a jump.
        Tweens.To(this, () => nowDamageScore, Show, toDamageScore = damageScore, duration);
        SeType.TreasureBoxGaugeUpGuildRaid.Play();
    }

    public void FinishBattleAnimation()
    {
        Tweens.Kill(this);
        // Lands on the exact total even if the last climb was still running.
        Show(toDamageScore);
    }

    void Show(long score)
    {
        var (marks, boxes) = (MasterDataManager.Current.GuildHuntDamage, BoxesAt(score));
        // The box count doubles as the index of the next mark, which needs the rows in ascending
        // order. With marks 100, 300 and 600, a score of 300 gives 1 box and the goal 300; 301
        // gives 2 and 600. Beyond the last mark the goal stays there.
        var goal = marks.ElementAtOrDefault(Math.Min(boxes, marks.Length - 1))?.TotalDamage ?? 0;
        nowDamageScore = score;
        scoreNowText.Set(score);
        scoreMaxText.Set(goal);
        precedingLineSlider.Value = (float)score / goal;
        getTreasureBoxCountText.Set(boxes);
        highScoreObj.SetActive(score > highScore);
        if (boxes > treasureBoxCount)
        {
            treasureBoxTimeline.Replay();
            SeType.TreasureBoxGetGuildRaid.Play();
        }
        treasureBoxCount = boxes;
    }
}
